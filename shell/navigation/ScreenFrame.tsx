import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { createScreenStore, store, useAppStore } from '@/core/store';
import { ScreenInFront } from '@/ui-kit';

import { useHomeChoice } from './homeChoice';
import type { RouteName } from './routes';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';

/** The home screen, whose areas act on what was chosen last, wherever that was; and the stack that holds all screens. */
const SHARED: RouteName[] = ['AuthenticatedHomeView', 'AuthenticatedNavigator'];

/**
 * Keeps a screen's own choices: the number, the product, the bill that it was opened for or that was chosen in it. Another
 * screen above it may choose something else.
 */
function OwnChoices({ children }: PropsWithChildren) {
  const navigation = useNavigation();
  const [own] = useState(() => createScreenStore(store));
  useEffect(() => navigation.addListener('focus', own.takeUp), [navigation, own]);
  return <Provider store={own}>{children}</Provider>;
}

/** What every registered screen stands in. */
export function ScreenFrame({ children }: PropsWithChildren) {
  const name = useRoute().name as RouteName;
  useHomeChoice(name === 'AuthenticatedHomeView');
  // The screens of a flow share what the flow was opened for.
  const isInFlow = useAppStore() !== store;
  const screen = (
    <ScreenInFront value={useIsFocused()}>
      <ScreenErrorBoundary>{children}</ScreenErrorBoundary>
    </ScreenInFront>
  );
  return SHARED.includes(name) || isInFlow ? screen : <OwnChoices>{screen}</OwnChoices>;
}

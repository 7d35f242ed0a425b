import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';

import { useReTheme } from '@/ui-kit';

import { useFlowActorCommons, type FlowMachines } from '../machines/flowMachines';
import { headerNavigationOptions } from './headerNavigationOptions';
import { registerScreens } from './registerScreens';
import { useAppNavigation, type Routes, type ScreenRecord } from './routes';
import { useBackPress } from './useBackPress';

const Flow = createNativeStackNavigator<Routes>();

interface FlowStackProps {
  service: keyof FlowMachines;
  /** Each stands under the name of the state that it is for. */
  screens: ScreenRecord[];
  /** What the way back does in place of the machine's "BACK". */
  onBack?: () => void;
}

const outerState = (value: unknown) =>
  typeof value === 'object' && value !== null ? Object.keys(value)[0] : value;

/**
 * One route for a whole flow: it shows the screen of the machine's state, and closes when the flow has ended. In a state
 * without a screen the last one stays.
 */
export function FlowStack({ service, screens, onBack }: FlowStackProps) {
  const navigation = useAppNavigation();
  const theme = useReTheme();
  const [{ value, ended, can }, , { goBack, restart }] = useFlowActorCommons(service);
  const current = screens.find(({ name }) => name === outerState(value));
  const [shown, setShown] = useState(current);
  if (current && current !== shown) setShown(current);

  const back = onBack ?? goBack;
  useBackPress(back);

  // The flow was left while it waited for an answer that nobody has heard.
  useEffect(() => {
    if (!shown) restart();
  }, [shown, restart]);

  useEffect(() => {
    if (!ended) return;
    navigation.goBack();
    // Only when this screen is gone: until then it would show the flow's beginning.
    return restart;
  }, [ended, navigation, restart]);

  if (!shown) return null;
  return (
    <Flow.Navigator screenOptions={headerNavigationOptions(theme, back, () => can('BACK'))}>
      {registerScreens(Flow, [shown])}
    </Flow.Navigator>
  );
}

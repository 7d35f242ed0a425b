import { useEffect, useEffectEvent } from 'react';

import {
  selectAppOpeningNotification,
  selectDestinationScreenDeeplink,
  selectMainFlowNavigator,
  setAppOpeningNotification,
  store,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';

import { useAppNavigation } from '../navigation/routes';
import { isWebLink } from './appLink';

/** What the customer tapped before the home screen was there opens when it is, once. */
export function useOpeningMessage(followLink: (link: string) => void) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const isHomeShown = useAppSelector(selectMainFlowNavigator);
  const waiting = useAppSelector(selectAppOpeningNotification);

  const openKept = useEffectEvent(() => {
    const state = store.getState();
    const message = selectAppOpeningNotification(state);
    const link = selectDestinationScreenDeeplink(state) || message?.data?.deeplink || message?.data?.url;
    if (message) dispatch({ type: setAppOpeningNotification.type });
    // Web pages have opened with the tap itself.
    if (link && !isWebLink(link)) followLink(link);
    if (message && !link) {
      navigation.navigate('CustomerServiceInboxView', { initialTab: 'messages', source: 'push_message' });
    }
  });

  useEffect(() => {
    if (isHomeShown) openKept();
  }, [isHomeShown, waiting]);
}

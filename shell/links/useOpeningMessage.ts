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

import { isWebLink } from './appLink';
import type { useTappedMessage } from './useTappedMessage';

/** What the customer tapped before the home screen was there opens when it is, once. */
export function useOpeningMessage(openMessage: ReturnType<typeof useTappedMessage>) {
  const dispatch = useAppDispatch();
  const isHomeShown = useAppSelector(selectMainFlowNavigator);
  const waiting = useAppSelector(selectAppOpeningNotification);

  const openKept = useEffectEvent(() => {
    const state = store.getState();
    const message = selectAppOpeningNotification(state);
    const link = selectDestinationScreenDeeplink(state) || message?.data?.deeplink || message?.data?.url;
    if (message) dispatch({ type: setAppOpeningNotification.type });
    // Web pages have opened with the tap itself.
    if (link ? !isWebLink(link) : message) openMessage(link, 'push_message');
  });

  useEffect(() => {
    if (isHomeShown) openKept();
  }, [isHomeShown, waiting]);
}

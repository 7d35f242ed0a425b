import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useEventPublisher } from '@/core/events';

/** Tells the operator each time a limit is looked at, once it is known. */
export function useLimitReport(
  eventType: 'premium_rate_limit_view' | 'google_play_limit_view',
  isKnown: boolean,
  amount?: number,
) {
  const { publishMsisdnDetailsEvent } = useEventPublisher();
  useFocusEffect(
    useCallback(() => {
      if (isKnown) publishMsisdnDetailsEvent(eventType, undefined, undefined, amount);
    }, [publishMsisdnDetailsEvent, eventType, isKnown, amount]),
  );
}

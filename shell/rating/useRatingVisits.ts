import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { incrementEntryCount, selectEntryCount, store, useAppDispatch } from '@/core/store';

/** Ever more seldom: the visits on which the customer is asked. */
const visits = [2, 3, 5, 8, 13, 21, 34, 55, 89];

const isDue = (ahead = 0) => visits.includes(selectEntryCount(store.getState()) + ahead);

/** Counts the visits of a screen, and says on which to ask for a rating. */
export function useRatingVisits(isCounting: boolean) {
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(!isCounting);

  useFocusEffect(
    useCallback(() => {
      if (!isCounting) return;
      dispatch(incrementEntryCount());
      setAsking(isDue());
      // The next visit begins with what it will show.
      return () => setAsking(isDue(1));
    }, [isCounting, dispatch]),
  );
  return isAsking;
}

import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { incrementEntryCount, selectEntryCount, store, useAppDispatch } from '@/core/store';

/** Ever more seldom: the visits on which the customer is asked. */
const visits = [2, 3, 5, 8, 13, 21, 34, 55, 89];

const countVisits = () => selectEntryCount(store.getState());

/** Counts the visits of a screen, and says on which to ask for a rating. */
export function useRatingVisits(isCounting: boolean) {
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(!isCounting);

  useFocusEffect(
    useCallback(() => {
      if (!isCounting) return;
      dispatch(incrementEntryCount());
      const isDue = visits.includes(countVisits());
      if (isDue) console.info('Number of entries per view:', countVisits());
      setAsking(isDue);
      // The next visit begins with what it will show.
      return () => setAsking(visits.includes(countVisits() + 1));
    }, [isCounting, dispatch]),
  );
  return isAsking;
}

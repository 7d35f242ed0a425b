import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';

/** What could not be loaded is asked for again whenever the customer comes back to this screen. */
export function useRetryOnReturn() {
  const cache = useQueryClient();
  useFocusEffect(
    useCallback(() => {
      void cache.refetchQueries({ type: 'active', predicate: ({ state }) => state.status === 'error' });
    }, [cache]),
  );
}

import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

import { type Topic, touchedBy } from '../topics';
import { makeStale } from './makeStale';

/** Once something pending has come through, other answers are out of date, too. */
export function useComesThrough([topic]: QueryKey, isPending: boolean) {
  const cache = useQueryClient();
  const wasPending = useRef(isPending);
  useEffect(() => {
    if (wasPending.current && !isPending) makeStale(cache, touchedBy[topic as Topic]);
    wasPending.current = isPending;
  }, [cache, topic, isPending]);
}

/*
 * Asks for one query again when its screen regains focus while push is off. Each round compares
 * the data as text with a copy taken before the first, and an equal answer sets a timer for the
 * next. Losing focus ends the rounds.
 */
import { useFocusEffect } from '@react-navigation/native';
import { hashKey, useQueryClient, type QueryKey } from '@tanstack/react-query';
import { useCallback, useRef } from 'react';

import { isPermissionEnabled, useAppSelector } from '@/core/store';

const INTERVAL = 20_000;
const MOST_ANSWERS = 3;

/**
 * Without push messages nobody tells that something has changed: whoever comes back to a screen has its data asked
 * for again, a few times, until they differ.
 */
export function useRefetchWhenNotificationsDisabled(key: QueryKey) {
  const cache = useQueryClient();
  // Callers may pass a new array on each render; the equal string keeps the focus callback the
  // same.
  const hash = hashKey(key);
  const mayNotify = useAppSelector(isPermissionEnabled);
  const isFirstTime = useRef(true);

  useFocusEffect(
    useCallback(() => {
      const comesBack = !isFirstTime.current;
      isFirstTime.current = false;
      if (!comesBack || mayNotify) return;

      const read = () => JSON.stringify(cache.getQueryCache().get(hash)?.state.data);
      const before = read();
      let answers = 0;
      let timer: ReturnType<typeof setTimeout> | undefined;
      let isOver = false;
      const ask = async () => {
        await cache.invalidateQueries({ predicate: ({ queryHash }) => queryHash === hash });
        answers += 1;
        if (!isOver && answers < MOST_ANSWERS && read() === before)
          timer = setTimeout(() => void ask(), INTERVAL);
      };
      void ask();
      return () => {
        // Clearing the timer cannot stop a round whose request is under way; this flag keeps it
        // from setting another.
        isOver = true;
        clearTimeout(timer);
      };
    }, [cache, hash, mayNotify]),
  );
}

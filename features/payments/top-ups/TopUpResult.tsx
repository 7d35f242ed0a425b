/*
 * Frames the outcome of a top-up order and gives its button and the way back the same close
 * function. That function marks the money data as stale first and then leaves, so neither way out
 * can skip this step.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, type ReactNode } from 'react';

import { makeStale, touchedBy } from '@/core/api';
import { OutcomeIcon, ResultScreen } from '@/shell/forms';
import { useAppNavigation, useWayBack } from '@/shell/navigation';

interface TopUpResultProps {
  isSuccess: boolean;
  title: string;
  button: string;
  children: ReactNode;
}

/** How an order ended. Whoever closes it finds the history as it stands now. */
export function TopUpResult({ isSuccess, children, ...texts }: TopUpResultProps) {
  const navigation = useAppNavigation();
  const cache = useQueryClient();
  const close = useCallback(() => {
    makeStale(cache, touchedBy.money);
    navigation.goBack();
  }, [cache, navigation]);
  useWayBack(close);
  return (
    <ResultScreen {...texts} icon={<OutcomeIcon isDone={isSuccess} />} onPress={close}>
      {children}
    </ResultScreen>
  );
}

import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useRef, useState } from 'react';

import { startChange, type Change } from '@/core/api';

import { holdScreen } from '../navigation/heldScreen';
import { useAppNavigation } from '../navigation/routes';

interface Outcomes<Value, Answer> {
  /** For what costs money or cannot be undone: nobody leaves the screen before the outcome is known. */
  holds?: boolean;
  onDone: (answer: Answer, value: Value) => void;
  onFailed: (error: unknown, value: Value) => void;
}

/**
 * Sends a change of the customer's, once. Its outcome belongs to this screen: when another one is in front it is told on
 * the customer's return, and never once the screen has gone.
 */
export function useSubmission<Answer, Value = void>(
  change: Change<Value, Answer>,
  { holds = false, onDone, onFailed }: Outcomes<Value, Answer>,
) {
  const cache = useQueryClient();
  const navigation = useAppNavigation();
  const [isSubmitting, setSubmitting] = useState(false);
  // On a busy phone a second press arrives before the button has been drawn as waiting.
  const isUnderWay = useRef(false);
  const untold = useRef<() => void>(undefined);

  useFocusEffect(
    useCallback(() => {
      const tell = untold.current;
      untold.current = undefined;
      tell?.();
    }, []),
  );

  const submit = (value: Value) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setSubmitting(true);
    const release = holds ? holdScreen() : undefined;
    const { answer, isKept } = startChange(cache, change, value);

    const end = (tell: () => void) => {
      isUnderWay.current = false;
      setSubmitting(false);
      if (isKept()) {
        if (navigation.isFocused()) tell();
        else untold.current = tell;
      }
      // Only now: a link that has waited leads on from the outcome.
      release?.();
    };
    answer.then(
      (done) => end(() => onDone(done, value)),
      (error: unknown) => end(() => onFailed(error, value)),
    );
  };

  return { submit, isSubmitting };
}

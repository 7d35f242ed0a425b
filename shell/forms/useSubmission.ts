import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';

interface Outcomes<Outcome> {
  onDone: (outcome: Outcome) => void;
  onFailed: (error: unknown) => void;
}

/** Several requests as one: one time of waiting, one outcome, and none once the customer has left the screen. */
export function useSubmission<Outcome, Value = void>(
  steps: (value: Value) => Promise<Outcome>,
  { onDone, onFailed }: Outcomes<Outcome>,
) {
  const { mutate, isPending } = useMutation({ mutationFn: steps });
  // On a busy phone a second press arrives before the button has been drawn as waiting.
  const isUnderWay = useRef(false);
  const onSettled = () => {
    isUnderWay.current = false;
  };
  return {
    isSubmitting: isPending,
    submit: (value: Value) => {
      if (isUnderWay.current) return;
      isUnderWay.current = true;
      mutate(value, { onSuccess: onDone, onError: onFailed, onSettled });
    },
  };
}

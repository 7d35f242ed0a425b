import { useMutation } from '@tanstack/react-query';

interface Outcomes<Outcome> {
  onDone: (outcome: Outcome) => void;
  onFailed: (error: unknown) => void;
}

/** Several requests as one: one time of waiting, one outcome, and none once the customer has left the screen. */
export function useSubmission<Outcome>(
  steps: () => Promise<Outcome>,
  { onDone, onFailed }: Outcomes<Outcome>,
) {
  const { mutate, isPending } = useMutation({ mutationFn: steps });
  return {
    isSubmitting: isPending,
    submit: () => {
      if (!isPending) mutate(undefined, { onSuccess: onDone, onError: onFailed });
    },
  };
}

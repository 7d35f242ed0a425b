/*
 * Sends the lookup of the PESEL and turns its outcome into a screen. An answer is sorted by
 * `available`, a failure by its code.
 */
import { readApiError } from '@/core/api';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { useESimAvailabilityMutation } from '../api';
import { useSelectedNumber } from '../useSelectedNumber';

/** Has the operator look up whether the owner's PESEL is restricted. */
export function useEsimPesel() {
  const navigation = useAppNavigation();
  const msisdn = useSelectedNumber();
  const { submit, isSubmitting } = useSubmission(useESimAvailabilityMutation(msisdn), {
    onDone: ({ available }) => navigation.navigate(available ? 'EsimPeselValidatedView' : 'ESimErrorView'),
    // Unlike the screens after an answer, these replace the check, so going back from a failure
    // returns to the start of the proof.
    onFailed: (error) =>
      navigation.replace(
        readApiError(error).code === 'customer_personal_id_restricted'
          ? 'EsimPeselBlockedView'
          : 'EsimPeselFailedView',
      ),
  });
  return {
    checkPesel: () => submit({ processType: 'external_verification' }),
    isChecking: isSubmitting,
  };
}

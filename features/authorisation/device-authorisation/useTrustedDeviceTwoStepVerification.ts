/*
 * Runs the change to a new number in two requests: first whether the number is available, then a
 * code for the change. Both take the same request object, so the number checked is the number
 * sent. Between them the number goes to the store, where the code entry finds it.
 */
import { isOutcomeUnknown } from '@/core/api';
import { useAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useOnboardingActor } from '@/shell/machines';

import { useContactAvailabilityMutation, useSendOTPChangeContactMutation } from './api';
import { useCommonTrustedDevice } from './useCommonTrustedDevice';
import { useThisDevice } from './useThisDevice';

/** A new number for codes. The one that receives them now proves the change. */
export function useTrustedDeviceTwoStepVerification() {
  const [, send] = useOnboardingActor();
  const { showAlert } = useAlert();
  const { id: deviceId } = useThisDevice();
  const contact = useCommonTrustedDevice();
  const code = useSubmission(useSendOTPChangeContactMutation(), {
    // Success here means only that a code was requested; the number changes once that code is
    // confirmed.
    onDone: () => send('Success'),
    // With an unknown outcome the customer stays on the form with an alert; a definite refusal
    // goes to the machine as Error.
    onFailed: (error) => (isOutcomeUnknown(error) ? contact.onErrorAvailability(error) : send('Error')),
  });
  const availability = useSubmission(useContactAvailabilityMutation(), {
    onDone: ({ available }, request) => {
      if (!available) return showAlert('number_connected_with_another_account');
      // Kept as twoStepNumber so that msisdn goes on naming the present number until the change is
      // proved.
      contact.keepContact({ twoStepNumber: request.msisdn });
      send('SendOtp');
      code.submit(request);
    },
    onFailed: contact.onErrorAvailability,
  });

  return {
    contact,
    isLoading: availability.isSubmitting || code.isSubmitting,
    onNextPress: () => {
      if (contact.validate()) availability.submit({ ...contact.contactRequest, deviceId });
    },
  };
}

/*
 * Checks that a new number is free and then has a code sent for the change. Next validates the
 * form, asks for availability and, on a yes, continues in sendOtp, which stores the number and
 * sends the second request. A number already taken ends in an alert, with no event to the machine.
 */
import { NUMBER_CONNECTED_WITH_ANOTHER_ACCOUNT } from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { useOnboardingActor } from '@/shell/machines';

import { useContactAvailabilityMutation, useSendOTPChangeContactMutation } from './api/verificationContact';
import { useCommonTrustedDevice } from './useCommonTrustedDevice';
import { useThisDevice } from './useThisDevice';

/** A new number for codes. The one that receives them now proves the change. */
export function useTrustedDeviceTwoStepVerification() {
  const [, send] = useOnboardingActor();
  const { showAlert } = useAlert();
  const { id: deviceId } = useThisDevice();
  const contact = useCommonTrustedDevice();
  const availability = useContactAvailabilityMutation();
  const code = useSendOTPChangeContactMutation();
  // Built on each render. The callbacks keep the object of the render in which Next was pressed,
  // so the code is requested for the number that was checked.
  const request = { ...contact.contactRequest, deviceId };

  const sendOtp = () => {
    // Stored apart from msisdn, from where the confirmation later takes the number to change to.
    contact.keepContact({ twoStepNumber: contact.phoneNumber });
    send('SendOtp');
    code.mutate(request, { onSuccess: () => send('Success'), onError: () => send('Error') });
  };

  return {
    contact,
    isLoading: availability.isLoading || code.isLoading,
    onNextPress: () => {
      // validate has already set the error at the field, so nothing more is needed here.
      if (!contact.validate()) return;
      availability.mutate(request, {
        onSuccess: ({ available }) =>
          available ? sendOtp() : showAlert(NUMBER_CONNECTED_WITH_ANOTHER_ACCOUNT),
        onError: contact.onErrorAvailability,
      });
    },
  };
}

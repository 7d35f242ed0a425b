import { isOutcomeUnknown, readApiError, useOtpContactQuery } from '@/core/api';
import { saveTrustedDeviceInfo, useAppDispatch } from '@/core/store';
import { useSubmission } from '@/shell/forms';
import { useOnboardingActor } from '@/shell/machines';
import { toTrustedDeviceInfo } from '@/shell/session';

import { useSendOtpTrustedDeviceMutation } from './api';
import { isLockedOut, useCommonTrustedDevice } from './useCommonTrustedDevice';
import { useThisDevice } from './useThisDevice';

/** The account does not know this device: a code goes to the contact on record. */
export function useNewDeviceAuthorization() {
  const dispatch = useAppDispatch();
  const [, send] = useOnboardingActor();
  const { id } = useThisDevice();
  const contact = useCommonTrustedDevice();
  const { submit, isSubmitting } = useSubmission(useSendOtpTrustedDeviceMutation(id), {
    onDone: () => send('Success'),
    onFailed: (error) =>
      isOutcomeUnknown(error) || isLockedOut(readApiError(error).code)
        ? contact.onErrorAvailability(error)
        : send('Error'),
  });
  const { data: known, isFetching } = useOtpContactQuery(id, true, {
    onSuccess: (answer) => dispatch(saveTrustedDeviceInfo(toTrustedDeviceInfo(answer))),
    // It is asked for again whenever the customer comes back, perhaps from looking for a connection.
    onError: () => known ?? send('Error'),
  });

  return {
    contact,
    isLoading: isSubmitting || isFetching,
    onNextPress: () => {
      send('SendOtp');
      submit();
    },
  };
}

/*
 * Loads the contact on record for this device, saves it in the store and, on Next, has a code sent
 * to it. useCommonTrustedDevice reads the same stored contact, so the loaded answer reaches the
 * screen through the store. Outcomes go to the onboarding machine, except a lockout, which is
 * shown as an alert.
 */
import { readApiError, useOtpContactQuery } from '@/core/api';
import { saveTrustedDeviceInfo, useAppDispatch } from '@/core/store';
import { useOnboardingActor } from '@/shell/machines';
import { toTrustedDeviceInfo } from '@/shell/session';

import { useSendOtpTrustedDeviceMutation } from './api/trustedDevice';
import { isLockedOut, useCommonTrustedDevice } from './useCommonTrustedDevice';
import { useThisDevice } from './useThisDevice';

/** The account does not know this device: a code goes to the contact on record. */
export function useNewDeviceAuthorization() {
  const dispatch = useAppDispatch();
  const [, send] = useOnboardingActor();
  const { id } = useThisDevice();
  const contact = useCommonTrustedDevice();
  const code = useSendOtpTrustedDeviceMutation(id);
  const { isFetching } = useOtpContactQuery(id, true, {
    onSuccess: (answer) => dispatch(saveTrustedDeviceInfo(toTrustedDeviceInfo(answer))),
    onError: () => send('Error'),
  });

  return {
    contact,
    isLoading: code.isLoading || isFetching,
    onNextPress: () => {
      // Sent before the request starts, so the machine hears of it ahead of Success or Error.
      send('SendOtp');
      code.mutate(undefined, {
        onSuccess: () => send('Success'),
        onError: (error) =>
          isLockedOut(readApiError(error).code) ? contact.onErrorAvailability(error) : send('Error'),
      });
    },
  };
}

/*
 * Picks the pair of requests, confirm and resend, that fits the authorisation case in the store.
 * Pairs for the three cases are built on each render from the stored contact and this device, and
 * the caller gets just the one that applies. It need not know the case: confirm takes the code,
 * resend takes nothing.
 */
import { useQueryClient } from '@tanstack/react-query';

import { otpContactKey } from '@/core/api';
import { selectTrustedDeviceAuthType, selectTrustedDeviceInfo, useAppSelector } from '@/core/store';

import { useAddTrustedDeviceMutation, useSendOtpTrustedDeviceMutation } from './api/trustedDevice';
import {
  useAddContactMutation,
  useChangeContactOTPMutation,
  useSendOTPChangeContactMutation,
} from './api/verificationContact';
import { toContactRequest } from './contacts';
import { useThisDevice } from './useThisDevice';

/** What confirms a code in the running case, and what has another one sent. */
export function useCodeRequests() {
  const { contactData, contactType } = useAppSelector(selectTrustedDeviceInfo);
  const cache = useQueryClient();
  const device = useThisDevice();
  const deviceId = device.id;
  const { mutateAsync: addContact } = useAddContactMutation();
  const { mutateAsync: addDevice } = useAddTrustedDeviceMutation(deviceId);
  const { mutateAsync: sendDeviceCode } = useSendOtpTrustedDeviceMutation(deviceId);
  const { mutateAsync: changeContact } = useChangeContactOTPMutation();
  const { mutateAsync: sendContactCode } = useSendOTPChangeContactMutation();

  const first = toContactRequest(contactType, contactData);
  // With A as msisdn and B as twoStepNumber, first is built from A and next from B, the number to
  // change to.
  const next = toContactRequest(contactType, { ...contactData, msisdn: contactData.twoStepNumber });

  const requests = {
    FIRST_AUTHORIZATION: {
      confirm: (otp: string) => addContact({ ...first, otp, device }),
      // The addition sent without otp is what asks for another code.
      resend: () => addContact({ ...first, device }),
    },
    NEW_DEVICE: {
      confirm: (otp: string) => addDevice({ otp, device }),
      resend: () => sendDeviceCode(),
    },
    TWO_STEP_VERIFICATION: {
      confirm: async (otp: string) => {
        // Awaited so that a refusal reaches the caller as a rejection and the cached contact is
        // left as it is.
        await changeContact({ ...next, otp, deviceId });
        // The contact on record has just changed, so its cached answer is out of date. The refresh
        // is not awaited: the confirmation counts as done without it.
        void cache.invalidateQueries({ queryKey: otpContactKey(deviceId) });
      },
      resend: () => sendContactCode({ ...next, deviceId }),
    },
  };
  // The stored value is used as a key, so the property names above must equal the values of
  // TrustedDeviceAuthType.
  return requests[useAppSelector(selectTrustedDeviceAuthType)];
}

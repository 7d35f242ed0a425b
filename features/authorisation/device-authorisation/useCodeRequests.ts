/*
 * Reads the running case from the store as one Proof and offers two request descriptions,
 * confirmation and renewal, each a key with a run function. The caller takes the Proof from
 * useProof and passes it to run, adding the typed code for a confirmation. The case travels inside
 * that argument, so run picks its request by what it was handed and not by what the store holds by
 * then.
 */
import {
  selectTrustedDeviceAuthType,
  selectTrustedDeviceInfo,
  TrustedDeviceAuthType,
  useAppSelector,
} from '@/core/store';

import {
  useAddTrustedDeviceMutation,
  useSendOtpTrustedDeviceMutation,
  type TrustedDeviceDescriptor,
  useAddContactMutation,
  useChangeContactOTPMutation,
  useSendOTPChangeContactMutation,
  type ContactRequest,
} from './api';
import { toContactRequest } from './contacts';
import { useThisDevice } from './useThisDevice';

/** What a code is to prove. */
export interface Proof {
  of: TrustedDeviceAuthType;
  contact: ContactRequest;
  device: TrustedDeviceDescriptor;
}

/** What the running case is about. */
export function useProof(): Proof {
  const { contactData, contactType } = useAppSelector(selectTrustedDeviceInfo);
  const of = useAppSelector(selectTrustedDeviceAuthType);
  const device = useThisDevice();
  const { msisdn, twoStepNumber } = contactData;
  // With A as msisdn and B as twoStepNumber, a contact change is built from B, the number still to
  // be taken over, and the other cases from A.
  const number = of === TrustedDeviceAuthType.TWO_STEP_VERIFICATION ? twoStepNumber : msisdn;
  return { of, device, contact: toContactRequest(contactType, { ...contactData, msisdn: number }) };
}

/** What confirms a code in each case, and what has another one sent. */
export function useCodeRequests() {
  const { id } = useThisDevice();
  const { run: addContact } = useAddContactMutation();
  const { run: addDevice } = useAddTrustedDeviceMutation(id);
  const { run: sendDeviceCode } = useSendOtpTrustedDeviceMutation(id);
  const { run: changeContact } = useChangeContactOTPMutation();
  const { run: sendContactCode } = useSendOTPChangeContactMutation();

  return {
    confirmation: {
      key: ['device-proof'],
      run: ({ of, contact, device, otp }: Proof & { otp: string }) => {
        if (of === TrustedDeviceAuthType.NEW_DEVICE) return addDevice({ otp, device });
        // The addition request serves both ways: with otp it confirms, and without it, as in
        // renewal, it asks for another code.
        if (of === TrustedDeviceAuthType.FIRST_AUTHORIZATION) return addContact({ ...contact, otp, device });
        // Whatever is neither of the two cases above ends here as a contact change.
        return changeContact({ ...contact, otp, deviceId: device.id });
      },
    },
    renewal: {
      key: ['device-code'],
      run: ({ of, contact, device }: Proof) => {
        if (of === TrustedDeviceAuthType.NEW_DEVICE) return sendDeviceCode();
        if (of === TrustedDeviceAuthType.FIRST_AUTHORIZATION) return addContact({ ...contact, device });
        return sendContactCode({ ...contact, deviceId: device.id });
      },
    },
  };
}

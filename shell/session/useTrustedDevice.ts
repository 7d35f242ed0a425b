import {
  TrustedDeviceState,
  useOtpContactQuery,
  useTrustedDeviceQuery,
  type VerificationContact,
} from '@/core/api';
import {
  saveAuthorizationRequire,
  saveTrustedDeviceAuthType,
  saveTrustedDeviceInfo,
  selectDeviceId,
  selectTrustedDeviceInfo,
  store,
  TrustedDeviceAuthType,
  TrustedDeviceContactType,
  useAppDispatch,
  useAppSelector,
  type TrustedDeviceInfo,
} from '@/core/store';

export const DeviceCheck = {
  DONE: 'DONE',
  /** A code is due, but there is nowhere to send it. */
  NO_CONTACT: 'NO_CONTACT',
} as const;
export type DeviceCheck = (typeof DeviceCheck)[keyof typeof DeviceCheck];

/** What the flows keep of the contact that the operator has on record. */
export const toTrustedDeviceInfo = ({
  email,
  msisdn,
  emailAllowed,
}: VerificationContact): TrustedDeviceInfo => ({
  contactData: { email, msisdn },
  contactType: email ? TrustedDeviceContactType.MAIL : TrustedDeviceContactType.MSISDN,
  emailAllowed,
});

/** The onboarding asks for a code when the customer's account does not know this device: here it learns whether. */
export function useTrustedDevice() {
  const dispatch = useAppDispatch();
  const deviceId = useAppSelector(selectDeviceId);
  const trust = useTrustedDeviceQuery(deviceId, false);
  const contact = useOtpContactQuery(deviceId, false);

  const requireProof = (type: TrustedDeviceAuthType) => {
    dispatch(saveTrustedDeviceAuthType(type));
    dispatch(saveAuthorizationRequire(true));
  };

  return {
    /** Asks anew. Rejects when the operator does not tell. */
    refetch: async (): Promise<DeviceCheck> => {
      const { data } = await trust.refetch({ throwOnError: true });
      const isUntrusted = data?.state === TrustedDeviceState.UNTRUSTED;
      if (data?.state === TrustedDeviceState.TRUSTED) dispatch(saveAuthorizationRequire(false));
      if (data?.state === TrustedDeviceState.NOT_CONFIGURED) {
        requireProof(TrustedDeviceAuthType.FIRST_AUTHORIZATION);
      }
      const answer = await contact.refetch({ throwOnError: !isUntrusted });
      if (!isUntrusted) {
        const held = selectTrustedDeviceInfo(store.getState());
        dispatch(saveTrustedDeviceInfo({ ...held, emailAllowed: answer.data?.emailAllowed }));
        return DeviceCheck.DONE;
      }
      if (!answer.data?.email && !answer.data?.msisdn) return DeviceCheck.NO_CONTACT;
      dispatch(saveTrustedDeviceInfo(toTrustedDeviceInfo(answer.data)));
      requireProof(TrustedDeviceAuthType.NEW_DEVICE);
      return DeviceCheck.DONE;
    },
  };
}

import { api, otpContactKey, sendTo, useApiMutation } from '@/core/api';
import type { DeviceInfo } from '@/core/store';

import { trustedDevicesKey } from '../trusted-devices/api';

export interface TrustedDeviceDescriptor extends DeviceInfo {
  id: string;
}

/** A number or an e-mail address; the other is an empty text. */
export interface ContactRequest {
  msisdn: string;
  email: string;
}

type FromDevice<Request> = Request & { deviceId: string };

/** Whether codes may go there: not if another customer's do. */
export const useContactAvailabilityMutation = () =>
  useApiMutation<FromDevice<ContactRequest>, { available?: boolean }>(
    ['verification-contact-availability'],
    sendTo('POST', () => api`/api/v1/sso/trusted-devices/verification-contact/availability`),
  );

/** Sets the account's first contact and trusts this device. Without a code it has one sent, and is refused. */
export const useAddContactMutation = () =>
  useApiMutation<ContactRequest & { otp?: string; device: TrustedDeviceDescriptor }>(
    ['verification-contact-mutation'],
    sendTo('POST', () => api`/api/v1/sso/trusted-devices/verification-contact`),
    { makesStale: ({ device }) => [trustedDevicesKey, otpContactKey(device.id)] },
  );

/** Has a code sent for the change to a new contact. */
export const useSendOTPChangeContactMutation = () =>
  useApiMutation<FromDevice<ContactRequest>>(
    ['verification-contact-otp'],
    sendTo('POST', () => api`/api/v1/sso/trusted-devices/verification-contact/otp`),
  );

export const useChangeContactOTPMutation = () =>
  useApiMutation<FromDevice<ContactRequest & { otp: string }>>(
    ['verification-contact-query'],
    sendTo('PATCH', () => api`/api/v1/sso/trusted-devices/verification-contact`),
    { makesStale: ({ deviceId }) => [otpContactKey(deviceId)] },
  );

/** Has a code for a new device sent to the contact on record. */
export const useSendOtpTrustedDeviceMutation = (deviceId: string) =>
  useApiMutation(
    [`otp-trusted-device-${encodeURIComponent(deviceId)}`],
    sendTo<void>(
      'POST',
      () => api`/api/v1/sso/trusted-device/otp`,
      () => ({ deviceId }),
    ),
  );

export const useAddTrustedDeviceMutation = (deviceId: string) =>
  useApiMutation<{ otp: string; device: TrustedDeviceDescriptor }>(
    [`add-trusted-device-${encodeURIComponent(deviceId)}`],
    sendTo('POST', () => api`/api/v1/sso/trusted-device`),
    { makesStale: [trustedDevicesKey] },
  );

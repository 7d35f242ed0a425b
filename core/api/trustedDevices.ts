import { api } from './client/address';
import { getFrom } from './client/requests';
import type { ApiRequestOptions } from './client/types';
import { useApiQuery } from './client/useApiQuery';

export const TrustedDeviceState = {
  TRUSTED: 'trusted',
  /** The account has no contact for codes yet: the first proof sets it. */
  NOT_CONFIGURED: 'not_configured',
  UNTRUSTED: 'untrusted',
} as const;
export type TrustedDeviceState = (typeof TrustedDeviceState)[keyof typeof TrustedDeviceState];

/** Whether the customer's account knows this device. */
export const useTrustedDeviceQuery = (
  deviceId: string,
  enabled: boolean,
  options?: ApiRequestOptions<{ state?: string }>,
) =>
  useApiQuery<{ state?: string }>(
    [`trusted-device-query-${deviceId}`],
    getFrom(() => api`/api/v1/sso/trusted-device/${deviceId}`),
    { ...options, enabled },
  );

/** Where one-time codes go. One of the two is filled; the number may be partly masked. */
export interface VerificationContact {
  email?: string;
  msisdn?: string;
  emailAllowed?: boolean;
}

export const otpContactKey = (deviceId: string) => [`otp-contact-query-${deviceId}`];

export const useOtpContactQuery = (
  deviceId: string,
  enabled: boolean,
  options?: ApiRequestOptions<VerificationContact>,
) =>
  useApiQuery<VerificationContact>(
    otpContactKey(deviceId),
    getFrom(() => api`/api/v1/sso/trusted-devices/verification-contact`),
    { ...options, enabled },
  );

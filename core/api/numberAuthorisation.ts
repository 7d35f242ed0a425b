import { formatApiMsisdn } from '@/core/format';

import { api } from './client/address';
import { sendTo } from './client/requests';
import { useApiMutation } from './client/useApiMutation';
import { touchedBy } from './topics';

/** Prove that a number is yours, or prove it with the customer code to get a new code. */
export type SsoProcessType = 'verification' | 'restore_password';
/** How the one-time code comes. */
export type OtpContactType = 'sms' | 'email';

export interface SsoVerificationRequest {
  processType: SsoProcessType;
  personalId?: string;
  /** The PUK, as `encryptPassword` gives it. */
  password?: string;
}

/** What the customer has to do next. */
export interface SsoVerification {
  status?: 'success' | 'otp' | 'one_time_otp' | 'additional_verification';
}

export const useAuthorizationSSOMutation = (number: string) =>
  useApiMutation<SsoVerificationRequest, SsoVerification>(
    [`authorization-sso/${number}`],
    sendTo('POST', () => api`/api/v2/sso/account/subscription/${formatApiMsisdn(number)}/verification`),
  );

export interface SsoConfirmation {
  msisdn: string;
  otp: string;
  personalId: string;
  password?: string;
}

/** Confirms the number with the one-time code. */
export const useOtpSSOMutation = () =>
  useApiMutation<SsoConfirmation>(
    ['verify-otp'],
    sendTo(
      'PUT',
      ({ msisdn }) => api`/api/v2/sso/account/subscription/${formatApiMsisdn(msisdn)}`,
      ({ otp, personalId, password = '' }) => ({ otp, personalId, password }),
    ),
    { makesStale: touchedBy.accounts },
  );

export interface SsoAdditionalVerification extends SsoVerificationRequest {
  msisdn: string;
  contactType: OtpContactType;
}

/** Sends the one-time code to the contact that the customer has picked. */
export const useSSOAdditionalVerificationMutation = () =>
  useApiMutation<SsoAdditionalVerification, SsoVerification>(
    ['send-otp'],
    sendTo(
      'POST',
      ({ msisdn }) =>
        api`/api/v2/sso/account/subscription/${formatApiMsisdn(msisdn)}/additional-verification`,
      ({ password, personalId, processType, contactType }) => ({
        password,
        personalId,
        processType,
        contactType,
      }),
    ),
  );

interface NewCustomerCode {
  /** The new code, as `encryptPassword` gives it. */
  password: string;
  msisdn: string;
}

export const useSSOResetZK5Mutation = () =>
  useApiMutation<NewCustomerCode>(
    ['reset-zk5'],
    sendTo(
      'POST',
      () => api`/api/v1/sso/account/password`,
      ({ password, msisdn }) => ({ password, msisdn: formatApiMsisdn(msisdn) }),
    ),
    // The number comes with its new code.
    { makesStale: touchedBy.accounts },
  );

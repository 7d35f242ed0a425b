import {
  accountAddress,
  accountsKeys,
  agreementAddress,
  type ApiMutationOptions,
  sendTo,
  type SsoVerification,
  useApiMutation,
} from '@/core/api';
interface Agreement {
  personalId: string;
  installmentId: string;
}

/** Starts the proof that an instalment agreement is the customer's. */
export const useSSOInstallmentVerifyMutation = (options?: ApiMutationOptions<Agreement, SsoVerification>) =>
  useApiMutation<Agreement, SsoVerification>(
    ['installment-verification'],
    sendTo('POST', ({ installmentId }) => `${agreementAddress(installmentId)}/verification`),
    options,
  );

/** Ends it with the one-time code. */
export const useSSOInstallmentAuthMutation = (options?: ApiMutationOptions<Agreement & { otp: string }>) =>
  useApiMutation<Agreement & { otp: string }>(
    ['installmentId-authorization'],
    sendTo(
      'PUT',
      ({ installmentId }) => agreementAddress(installmentId),
      ({ personalId, otp, installmentId }) => ({ personalId, otp, installmentId }),
    ),
    { makesStale: accountsKeys, ...options },
  );

interface BillAccount {
  personalId: string;
  accountId: string;
}

/** The same for a bill account. */
export const useSSOBillAccountVerifyMutation = (options?: ApiMutationOptions<BillAccount, SsoVerification>) =>
  useApiMutation<BillAccount, SsoVerification>(
    ['billing-account-verification'],
    sendTo(
      'POST',
      ({ accountId }) => `${accountAddress(accountId)}/verification`,
      ({ personalId }) => ({ personalId }),
    ),
    options,
  );

export const useSSOBillAccountAuthMutation = (options?: ApiMutationOptions<BillAccount & { otp: string }>) =>
  useApiMutation<BillAccount & { otp: string }>(
    ['billing-account-authorization'],
    sendTo(
      'PUT',
      ({ accountId }) => accountAddress(accountId),
      ({ personalId, otp }) => ({ personalId, otp }),
    ),
    { makesStale: accountsKeys, ...options },
  );

/*
 * Proves that an instalment agreement or a bill account belongs to the customer. In both cases a
 * POST to the `verification` path under the item's address starts the proof, and a PUT to the
 * address itself with the one-time code ends it. Only the PUTs pass `touchedBy.accounts` as what
 * they make stale.
 */
import {
  accountAddress,
  agreementAddress,
  sendTo,
  type SsoVerification,
  touchedBy,
  useApiMutation,
} from '@/core/api';
interface Agreement {
  personalId: string;
  installmentId: string;
}

/** Starts the proof that an instalment agreement is the customer's. */
export const useSSOInstallmentVerifyMutation = () =>
  useApiMutation<Agreement, SsoVerification>(
    ['installment-verification'],
    sendTo('POST', ({ installmentId }) => `${agreementAddress(installmentId)}/verification`),
  );

/** Ends it with the one-time code. */
export const useSSOInstallmentAuthMutation = () =>
  useApiMutation<Agreement & { otp: string }>(
    ['installmentId-authorization'],
    sendTo(
      'PUT',
      ({ installmentId }) => agreementAddress(installmentId),
      ({ personalId, otp, installmentId }) => ({ personalId, otp, installmentId }),
    ),
    { makesStale: touchedBy.accounts },
  );

/**
 * `accountId` serves for the path alone; both account calls pick their body fields so as to leave
 * it out, whereas the agreement's PUT repeats its number in the body.
 */
interface BillAccount {
  personalId: string;
  accountId: string;
}

/** The same for a bill account. */
export const useSSOBillAccountVerifyMutation = () =>
  useApiMutation<BillAccount, SsoVerification>(
    ['billing-account-verification'],
    sendTo(
      'POST',
      ({ accountId }) => `${accountAddress(accountId)}/verification`,
      ({ personalId }) => ({ personalId }),
    ),
  );

export const useSSOBillAccountAuthMutation = () =>
  useApiMutation<BillAccount & { otp: string }>(
    ['billing-account-authorization'],
    sendTo(
      'PUT',
      ({ accountId }) => accountAddress(accountId),
      ({ personalId, otp }) => ({ personalId, otp }),
    ),
    { makesStale: touchedBy.accounts },
  );

import { api, clientEmailsKey, sendTo, useApiMutation } from '@/core/api';
import { accountEmailKey } from '@/features/payments';

export interface EmailChange {
  email: string;
  /** The code that the operator has sent to the new address; without it a code is sent. */
  otp?: string;
}

export const useSubscriptionEmailMutation = (billAccountCode = '') =>
  useApiMutation<EmailChange>(
    ['subscription-email', billAccountCode],
    sendTo('POST', () => api`/api/v1/account/billing-account/${billAccountCode}/email`),
    { makesStale: [clientEmailsKey, accountEmailKey(billAccountCode)] },
  );

import { withoutRepeats } from '@/core/accounts';
import {
  useGetClientBillingAccountDetails,
  type ClientAccount,
  type ClientBillingAccountDetails,
} from '@/core/api';

export type BillingAccountSubscription = NonNullable<ClientBillingAccountDetails['subscriptions']>[number];
export type SubscriptionPackage = NonNullable<BillingAccountSubscription['packages']>[number];

/**
 * The numbers of an account with what is left on each. When the operator does not tell, the numbers themselves are
 * still known and lead on.
 */
export function useBillingAccountDetails({ billAccountCode, subscriptions }: ClientAccount) {
  const { data, isLoading } = useGetClientBillingAccountDetails(billAccountCode);
  const told = data?.subscriptions ?? [];
  return {
    isLoading,
    subscriptions: withoutRepeats(told.length > 0 ? told : subscriptions, ({ msisdn }) => msisdn),
  };
}

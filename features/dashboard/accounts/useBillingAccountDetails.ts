import { withoutRepeats } from '@/core/accounts';
import {
  useGetClientBillingAccountDetails,
  type ClientAccount,
  type ClientBillingAccountDetails,
} from '@/core/api';

export type BillingAccountSubscription = NonNullable<ClientBillingAccountDetails['subscriptions']>[number];
export type SubscriptionPackage = NonNullable<BillingAccountSubscription['packages']>[number];

/** The numbers of an account with what is left on each. One that the operator does not tell of still leads on. */
export function useBillingAccountDetails({ billAccountCode, subscriptions }: ClientAccount) {
  const { data, isLoading } = useGetClientBillingAccountDetails(billAccountCode);
  const told = data?.subscriptions ?? [];
  return {
    isLoading,
    // Of a number that is there twice, what was told takes the place.
    subscriptions: withoutRepeats([...subscriptions, ...told], ({ msisdn }) => msisdn),
  };
}

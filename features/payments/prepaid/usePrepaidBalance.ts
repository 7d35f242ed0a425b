import { useChangeContext } from '@/core/accounts';
import {
  useBillingAccountBalance,
  useGetClientBillingAccountDetails,
  useGetContractDetailsQuery,
  type BillingAccountBalance,
} from '@/core/api';
import { cleanUpMsisdn } from '@/core/format';

const isSameNumber = (one: string, other: string) => cleanUpMsisdn(one) === cleanUpMsisdn(other);

/**
 * What is left on the selected topped-up number, and until when. An account's balance is that of one of its numbers,
 * which it names; the others are told of among the account's numbers and in their contracts.
 */
export function usePrepaidBalance() {
  const { selectedMsisdn = '', selectedBillAccountCode } = useChangeContext();
  const account = useBillingAccountBalance(selectedBillAccountCode);
  const named = account.data?.msisdn;
  const isOther = Boolean(named && selectedMsisdn) && !isSameNumber(named!, selectedMsisdn);
  const numbers = useGetClientBillingAccountDetails(isOther ? selectedBillAccountCode : '');
  const contract = useGetContractDetailsQuery(isOther ? selectedMsisdn : '');

  const ofOther = (): BillingAccountBalance['balance'] => ({
    amount: numbers.data?.subscriptions?.find(({ msisdn }) => isSameNumber(msisdn, selectedMsisdn))?.balance
      ?.amount,
    expiryDate: contract.data?.expiryDate,
  });
  const asked = isOther ? [account, numbers, contract] : [account];
  return {
    msisdn: isOther ? selectedMsisdn : named,
    balance: isOther ? ofOther() : account.data?.balance,
    isKnown: (isOther ? numbers : account).data !== undefined,
    isLoading: asked.some(({ isLoading }) => isLoading),
    refetch: () => Promise.all(asked.map(({ refetch }) => refetch())),
  };
}

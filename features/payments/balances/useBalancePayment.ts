/*
 * Starts one payment for all authorized postpaid accounts. `payBalance` fetches the unpaid bills
 * on demand, turns each account into a payment detail and opens the payment screen; a failed fetch
 * ends in an alert.
 */
import { useAccounts } from '@/core/accounts';
import { AccountType, useFinancialDocumentsQuery, type FinancialDocumentAccount } from '@/core/api';
import { useAlert } from '@/shell/alerts';
import { useAppNavigation } from '@/shell/navigation';

import { PaymentMethodOperationType, type PaymentDetail } from '../PaymentDetail';

const types = [AccountType.POSTPAID];

/**
 * Each bill counts for at least 0, so an overpaid one does not lessen the others: 100 with 40 paid
 * and 50 with 70 paid give 60, not 40. An account without bills gives 0.
 */
export const getPaymentDetail = ({
  billAccountCode,
  bills = [],
}: FinancialDocumentAccount): PaymentDetail => ({
  billAccountCode,
  amount: bills.reduce(
    (sum, { totalAmount, totalPaidAmount }) => sum + Math.max(0, totalAmount - totalPaidAmount),
    0,
  ),
});

/** Pays what is due on all accounts together. Their bills are asked for only then: there may be very many. */
export function useBalancePayment() {
  const navigation = useAppNavigation();
  const { showDefaultAlert } = useAlert();
  const { authorizedAccounts } = useAccounts(types);
  // Disabled, so nothing is fetched on render; only `refetch` starts it.
  const { refetch, isFetching } = useFinancialDocumentsQuery({
    billAccountsArray: authorizedAccounts.map(({ billAccountCode }) => billAccountCode),
    state: 'unpaid',
    options: { enabled: false },
  });

  const payBalance = async (totalBalance: number) => {
    const { data, isError } = await refetch();
    // The screen opens only with fresh data, so that it never gets details of a failed request.
    if (isError || !data) return showDefaultAlert();
    // The total is the caller's figure and is not added up from the details.
    navigation.navigate('PaymentMethodInfoView', {
      totalBalance,
      paymentDetails: (data.accounts ?? []).map(getPaymentDetail),
      paymentMethodOperationType: PaymentMethodOperationType.MULTIPLE,
    });
  };
  return { payBalance, isStarting: isFetching };
}

import { useAccounts } from '@/core/accounts';
import { AccountType, useFinancialDocumentsQuery, type FinancialDocumentAccount } from '@/core/api';
import { useAlert } from '@/shell/alerts';
import { useAppNavigation } from '@/shell/navigation';

import { getLeftOfBill, sumOf } from '../bills/bills';
import { PaymentMethodOperationType, type PaymentDetail } from '../PaymentDetail';
import { usePaymentOpening } from '../transaction/usePaymentOpening';

const types = [AccountType.POSTPAID];

export const getPaymentDetail = ({
  billAccountCode,
  bills = [],
}: FinancialDocumentAccount): PaymentDetail => ({
  billAccountCode,
  amount: sumOf(bills, getLeftOfBill),
});

/** Pays what is due on all accounts together. Their bills are asked for only then: there may be very many. */
export function useBalancePayment() {
  const navigation = useAppNavigation();
  const openPayment = usePaymentOpening();
  const { showDefaultAlert } = useAlert();
  const { authorizedAccounts } = useAccounts(types);
  const { refetch, isFetching } = useFinancialDocumentsQuery({
    billAccountsArray: authorizedAccounts.map(({ billAccountCode }) => billAccountCode),
    state: 'unpaid',
    options: { enabled: false },
  });

  const payBalance = async () => {
    const { data, isError } = await refetch();
    // Whoever has gone on does not want to pay any more.
    if (!navigation.isFocused()) return;
    if (isError || !data) return showDefaultAlert();
    openPayment((data.accounts ?? []).map(getPaymentDetail), PaymentMethodOperationType.MULTIPLE);
  };
  return { payBalance, isStarting: isFetching };
}

/*
 * Gathers the ways out of the postpaid screens as callbacks bound to the selected account. Most
 * just navigate, while payments go through usePaymentOpening and the bank transfer publishes an
 * event first.
 */
import { useChangeContext } from '@/core/accounts';
import { useEventPublisher } from '@/core/events';
import { convertStringToNumber } from '@/core/format';
import { useAppNavigation } from '@/shell/navigation';

import { useBillOpening } from '../documents/useBillOpening';
import { PaymentMethodOperationType } from '../PaymentDetail';
import { usePaymentOpening } from '../transaction/usePaymentOpening';
import { toWholeGrosz } from '../wholeGrosz';

/** Where the screens about the selected account's bills lead. */
export function usePostpaidNavigation() {
  const navigation = useAppNavigation();
  const openPayment = usePaymentOpening();
  const { selectedBillAccountCode = '' } = useChangeContext();
  const { publishMsisdnDetailsEvent } = useEventPublisher();

  return {
    onPostpaidPayment: (bills: string[]) => navigation.navigate('PostpaidPaymentView', { bills }),
    // The list has a single entry because one account is paid here, which is also why the
    // operation type is SINGLE. isOwnAmount is either true or left out.
    onMoveToBlueMedia: (amount: number, bills: readonly string[], isOwnAmount?: true) =>
      openPayment(
        [{ billAccountCode: selectedBillAccountCode, amount, bills }],
        PaymentMethodOperationType.SINGLE,
        isOwnAmount,
      ),
    // The amount comes as text, but the route takes a number, so it is parsed and put through
    // toWholeGrosz before it is handed over.
    onDataTransferPress: (amount: string) => {
      publishMsisdnDetailsEvent('payment_details_view', selectedBillAccountCode);
      navigation.navigate('DataTransferView', { balance: toWholeGrosz(convertStringToNumber(amount)) });
    },
    navigateToBillDetails: useBillOpening(),
    moveToFinancialDocuments: () => navigation.navigate('FinancialDocumentsView'),
    navigateToGreenInvoice: () => navigation.navigate('GreenInvoiceGroup'),
    navigateToFreeFunds: () => navigation.navigate('FreeFundsView'),
  };
}

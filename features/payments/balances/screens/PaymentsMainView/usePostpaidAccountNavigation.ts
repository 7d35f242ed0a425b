/*
 * Gives the ways on from an account: to a number's payments, to a bill, or to e-invoices. Each one
 * writes the selection to the shared context or the store before it navigates, because the target
 * is told little or nothing through its route parameters.
 */
import { useChangeContext } from '@/core/accounts';
import type { ClientAccount, FinancialBill } from '@/core/api';
import { setSelectedBill, useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';

/** Where an account of the list leads. It is selected first: the next screen shows it. */
export function usePostpaidAccountNavigation() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { setAgreementContext, setMsisdnContext, setBillAccountCodeContext } = useChangeContext();

  return {
    navigateToPaymentDetails: ({ agreementId, msisdn }: { agreementId?: string; msisdn?: string }) => {
      // Whichever of the two is missing leaves its selection as it was. With neither, nothing
      // happens at all.
      if (agreementId) setAgreementContext(agreementId);
      if (msisdn) setMsisdnContext(msisdn);
      if (agreementId || msisdn) navigation.navigate('MsisdnDetailsView', { initialTab: 'Payments' });
    },
    navigateToBillDetails: (bill: FinancialBill, billAccountCode: string) => {
      setBillAccountCodeContext(billAccountCode);
      // The bill travels through the store, not the route, so it has to be there before the screen
      // opens.
      dispatch(setSelectedBill(bill));
      navigation.navigate('BillDetailsView');
    },
    /** E-invoices are ordered for a number. */
    navigateToEInvoice: ({ subscriptions: [first] }: ClientAccount) => {
      // The first number stands for the whole account; an account without numbers leads nowhere.
      if (!first) return;
      setMsisdnContext(first.msisdn);
      navigation.navigate('GreenInvoiceGroup');
    },
  };
}

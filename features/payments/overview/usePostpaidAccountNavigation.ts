import { useChangeContext } from '@/core/accounts';
import type { ClientAccount } from '@/core/api';
import { useAppNavigation } from '@/shell/navigation';

import { useBillOpening } from '../documents/useBillOpening';

/** Where an account of the list leads. It is selected first: the next screen shows it. */
export function usePostpaidAccountNavigation() {
  const navigation = useAppNavigation();
  const { setAgreementContext, setMsisdnContext } = useChangeContext();

  return {
    navigateToPaymentDetails: ({ agreementId, msisdn }: { agreementId?: string; msisdn?: string }) => {
      if (agreementId) setAgreementContext(agreementId);
      if (msisdn) setMsisdnContext(msisdn);
      if (agreementId || msisdn) navigation.navigate('MsisdnDetailsView', { initialTab: 'Payments' });
    },
    navigateToBillDetails: useBillOpening(),
    /** E-invoices are ordered for a number. */
    navigateToEInvoice: ({ subscriptions: [first] }: ClientAccount) => {
      if (!first) return;
      setMsisdnContext(first.msisdn);
      navigation.navigate('GreenInvoiceGroup');
    },
  };
}

/*
 * Opens the operator's top-up page in the app's web view, and leads to the other screens about
 * prepaid money. The e-mail address for the page is loaded when the hook is mounted and read from
 * the cache when the customer presses.
 */
import { useQueryClient } from '@tanstack/react-query';

import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { settings } from '@/core/settings';
import { useAppNavigation } from '@/shell/navigation';

import { accountEmailKey, useAccountEmailQuery, type AccountEmail } from './api';
import { useLinks } from './useLinks';

/** The ways to top up a number, and what else belongs to its money. */
export function usePrepaidPayments() {
  const navigation = useAppNavigation();
  const cache = useQueryClient();
  const { t } = useTranslation('PaymentsMainView');
  const { appendUtmParams, generatePaymentUrl } = useLinks();
  const { selectedMsisdn = '', getBillAccountCodeByMsisdn, setMsisdnContext } = useChangeContext();
  const codeOf = (msisdn: string) => getBillAccountCodeByMsisdn(msisdn) ?? '';
  // The result is not taken here: the call fills the cache entry that openTopUpPage reads. A
  // number without a known account gives '', which keeps the query off.
  useAccountEmailQuery(codeOf(selectedMsisdn));

  const navigateToPrepaidTab = () =>
    navigation.navigate('PaymentsMainView', { initialTab: 'prepaid', selectAllPostpaidBills: false });

  // The cache is read without waiting, so the page opens without an e-mail address if none has
  // been loaded for that account. Without a callback, the customer is led to the prepaid tab.
  const openTopUpPage = (msisdn: string, onCallback = navigateToPrepaidTab, closeOnCallback?: boolean) => {
    navigation.navigate('GenericWebView', {
      url: generatePaymentUrl(
        msisdn,
        cache.getQueryData<AccountEmail>(accountEmailKey(codeOf(msisdn)))?.email,
      ),
      callbackUrl: appendUtmParams(`${settings.topUpUrl}/powrot`),
      onCallback,
      closeOnCallback,
      isPayment: true,
      headerTitle: t('Prepaid.Button'),
    });
  };

  return {
    selectedMsisdn,
    navigateToPayment: (onCallback?: () => void, closeOnCallback?: boolean) =>
      openTopUpPage(selectedMsisdn, onCallback, closeOnCallback),
    navigateToMsisdnPayment: (msisdn = '') => {
      // The number is also passed on directly, because selectedMsisdn in this render still holds
      // the previous one.
      setMsisdnContext(msisdn);
      openTopUpPage(msisdn);
    },
    navigateToPrepaidTab,
    msisdnDetailsLink: () => navigation.navigate('MsisdnDetailsView', { initialTab: 'Payments' }),
    navigateToFreeFunds: () => navigation.navigate('FreeFundsView'),
    navigateToHistory: () => navigation.navigate('PaymentHistoryView'),
    navigateToPrepaidFeeInformation: () => navigation.navigate('PrepaidFeeInformationView'),
  };
}

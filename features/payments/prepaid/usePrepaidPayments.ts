import { useQueryClient } from '@tanstack/react-query';

import { useChangeContext } from '@/core/accounts';
import { refreshMoney, useBillingAccountBalance } from '@/core/api';
import { calculateDaysPassed } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { settings } from '@/core/settings';
import { useAppNavigation } from '@/shell/navigation';

import { accountEmailKey, useAccountEmailQuery, type AccountEmail } from './api';
import { useLinks } from './useLinks';

/** Whole days until a date; not a number without one. */
const getDaysUntil = (date: string) => (date ? 0 - calculateDaysPassed(date) : NaN);

/** What is left on the selected prepaid account, and the ways to top it up. */
export function usePrepaidPayments() {
  const navigation = useAppNavigation();
  const cache = useQueryClient();
  const { t } = useTranslation('PaymentsMainView');
  const { appendUtmParams, generatePaymentUrl } = useLinks();
  const {
    selectedMsisdn = '',
    selectedBillAccountCode,
    getBillAccountCodeByMsisdn,
    setMsisdnContext,
  } = useChangeContext();
  const { data, isFetching, refetch } = useBillingAccountBalance(selectedBillAccountCode);
  const codeOf = (msisdn: string) => getBillAccountCodeByMsisdn(msisdn) ?? '';
  useAccountEmailQuery(codeOf(selectedMsisdn));

  const expiryDate = data?.balance?.expiryDate ?? '';
  const expiryDateInDays = getDaysUntil(expiryDate);
  const isOneDay = expiryDateInDays >= 0 && expiryDateInDays <= 1;

  const navigateToPrepaidTab = () =>
    navigation.navigate('PaymentsMainView', { initialTab: 'prepaid', selectAllPostpaidBills: false });

  const openTopUpPage = (msisdn: string, onCallback = navigateToPrepaidTab, closeOnCallback?: boolean) => {
    // Whoever leaves the page early may have paid all the same.
    const stop = navigation.addListener('focus', () => {
      stop();
      void refreshMoney(cache);
    });
    navigation.navigate('GenericWebView', {
      url: generatePaymentUrl(
        msisdn,
        cache.getQueryData<AccountEmail>(accountEmailKey(codeOf(msisdn)))?.email,
      ),
      callbackUrl: appendUtmParams(`${settings.topUpUrl}/powrot`),
      onCallback: () => {
        void refreshMoney(cache);
        onCallback();
      },
      closeOnCallback,
      headerTitle: t('Prepaid.Button'),
    });
  };

  return {
    subscriptionBalance: data,
    expiryDate,
    expiryDateInDays,
    isOneDay,
    /** Also of an account that has expired. */
    isExpiryDateInDays: !isOneDay && expiryDateInDays <= 5,
    selectedMsisdn,
    isLoadingBalance: isFetching,
    refreshSubscriptionBalance: refetch,
    navigateToPayment: (onCallback?: () => void, closeOnCallback?: boolean) =>
      openTopUpPage(selectedMsisdn, onCallback, closeOnCallback),
    navigateToMsisdnPayment: (msisdn = '') => {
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

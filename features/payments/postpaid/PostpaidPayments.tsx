/*
 * Shows the selected account's balance, a graph of its bills and a list of the unpaid ones, and
 * starts the payment for those that are checked. One hook supplies the data and the flags that
 * choose between list and banners, and the only state kept here is the checkbox items. Ids of the
 * checked bills, not amounts, go on to the payment screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { AccountType } from '@/core/api';
import { useEventPublisher } from '@/core/events';
import { useTranslation } from '@/core/i18n';
import {
  LoadProblem,
  PrimaryButton,
  SecondaryButton,
  SectionTitle,
  SkeletonButton,
  SkeletonTile,
} from '@/ui-kit';

import { getBillCheckboxes } from '../bills/billCheckboxes';
import { BalancePaymentTile } from './BalancePaymentTile';
import { BillsBanner } from '../bills/BillsBanner';
import { BillsCheckboxList } from '../bills/BillsCheckboxList';
import { DiscountsBanner } from '../DiscountsBanner';
import { PaymentsGraph } from './PaymentsGraph';
import { usePostpaidNavigation } from './usePostpaidNavigation';
import { usePostpaidPayments } from './usePostpaidPayments';
import { useStateFrom } from '../useStateFrom';

/** The payments of the selected postpaid account: how it stands, what the last bills came to, what is to be paid. */
export function PostpaidPayments() {
  const { t } = useTranslation('PostpaidPaymentView');
  const payments = usePostpaidPayments();
  const { subscriptionBalance, bills, notPaidBills, emptyBills, allPaidFor, showNoBillsContent } = payments;
  const go = usePostpaidNavigation();
  const { publishMsisdnDetailsEvent } = useEventPublisher();
  // Items are built from the unpaid bills, so other bills begin a new choice. A bill that is
  // already due starts checked, one due in nine days does not.
  const [items, setItems] = useStateFrom(notPaidBills, getBillCheckboxes);

  // Items and bills are matched by position, so both must keep the order of notPaidBills. If
  // nothing is checked an empty list is passed on, which PostpaidPaymentView takes to mean all
  // unpaid bills.
  const chosen = notPaidBills.filter((_bill, position) => items[position]?.checked);
  const { isLoading } = payments;
  const msisdn = subscriptionBalance?.msisdn;
  // Waits for the end of loading, since the number comes from the loaded balance. If the balance
  // did not arrive, the event goes out without a number.
  useFocusEffect(
    useCallback(() => {
      if (!isLoading) publishMsisdnDetailsEvent('account_payments_view', msisdn, AccountType.POSTPAID);
    }, [publishMsisdnDetailsEvent, isLoading, msisdn]),
  );

  // Must stay below the hooks: React needs the same hooks in the same order on every render, so an
  // earlier return would break the first render after loading.
  if (isLoading) {
    return (
      <>
        <SkeletonTile marginBottom={16} />
        <SkeletonTile marginBottom={16} />
        <SkeletonButton />
      </>
    );
  }
  // A failure does not replace the page. The retry notice stands above whatever did arrive, so
  // bills can be paid even when the balance is unknown.
  return (
    <>
      {payments.hasFailed && <LoadProblem onRetry={payments.refetch} />}
      <BalancePaymentTile
        subscriptionBalance={subscriptionBalance}
        onOverpaymentPress={go.navigateToFreeFunds}
      />
      {!emptyBills && (
        <>
          <SectionTitle>{t('PaymentHistoryGraph')}</SectionTitle>
          <PaymentsGraph bills={bills} />
          <SectionTitle>{t('ToPay')}</SectionTitle>
          <BillsCheckboxList
            checkboxItems={items}
            setCheckboxItems={setItems}
            bills={notPaidBills}
            onPress={(bill) => go.navigateToBillDetails(bill)}
            showSelectAll
          />
        </>
      )}
      {showNoBillsContent && <BillsBanner state="noBills" iconPosition="top" />}
      {allPaidFor && <BillsBanner state="allPaid" />}
      <DiscountsBanner />
      <PrimaryButton marginTop={24} onPress={() => go.onPostpaidPayment(chosen.map(({ billId }) => billId))}>
        {t(allPaidFor || showNoBillsContent ? 'DonateButton.AllPaid' : 'DonateButton')}
      </PrimaryButton>
      <SecondaryButton marginTop={16} onPress={go.moveToFinancialDocuments}>
        {t('BillsAndPaymentsButton')}
      </SecondaryButton>
    </>
  );
}

/*
 * Shows the prepaid balance, the buttons for topping up and for the history, and the card with the
 * recurring products where there are some. Each time the screen gains focus, the visit is reported
 * and the balance is fetched again, so money added elsewhere shows on return. usePrepaidPayments
 * supplies the selected number and the ways to the other screens, while usePrepaidBalance supplies
 * the state that picks between the balance tile and a retry.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useChangeContext } from '@/core/accounts';
import { AccountType, HISTORY_MONTHS, usePaymentHistoryQuery } from '@/core/api';
import { useEventPublisher } from '@/core/events';
import { useTranslation } from '@/core/i18n';
import { MsisdnCardTile, usePrepaidBalance, usePrepaidPayments } from '@/features/payments';
import { useProducts } from '@/core/products';
import { ProductTile } from '@/features/products';
import { LoadProblem, PrimaryButton, Row, SecondaryButton, SectionTitle, useStableFunction } from '@/ui-kit';

import { PrepaidBalanceTile } from './PrepaidBalanceTile';

/** The payments of the selected number when it is topped up: what is left, until when, and how to add to it. */
export function PaymentsPrepaid() {
  const { t } = useTranslation('PaymentsView');
  const payments = usePrepaidPayments();
  const { selectedMsisdn } = payments;
  const left = usePrepaidBalance();
  const { selectedContext, checkSelectedType } = useChangeContext();
  const { publishMsisdnDetailsEvent, publishTopUpEvent } = useEventPublisher();
  // An empty result hides both the card and the list of recurring packages.
  const { activeProducts } = useProducts(undefined, 'Subscription');
  // The next screen shows it at once.
  const history = usePaymentHistoryQuery(selectedContext, HISTORY_MONTHS, '');

  // Needs a stable identity: useFocusEffect runs again when its callback changes, so a new
  // function on each render would repeat the event and the refetch while the screen stays open.
  const onShow = useStableFunction(() => {
    // Whatever is not prepaid is reported as Mix; postpaid numbers get another component from the
    // details screen.
    const brand = checkSelectedType([AccountType.PREPAID]) ? AccountType.PREPAID : AccountType.MIX;
    publishMsisdnDetailsEvent('account_payments_view', left.msisdn, brand);
    void left.refetch();
  });
  useFocusEffect(useCallback(() => onShow(), [onShow]));

  // The event goes out before the navigation and names the selected number.
  const topUp = () => {
    publishTopUpEvent('top_up', 'prepaid_details', selectedMsisdn);
    payments.navigateToPayment();
  };

  // The retry appears only when no balance is known and none is loading, so a balance that is
  // already known stays on screen when a later refetch fails.
  return (
    <>
      <SectionTitle>{t('AccountState')}</SectionTitle>
      {left.isKnown || left.isLoading ? (
        <PrepaidBalanceTile
          balance={left.balance}
          isLoading={left.isLoading}
          onPress={payments.navigateToFreeFunds}
          onFeePress={payments.navigateToPrepaidFeeInformation}
        />
      ) : (
        <LoadProblem onRetry={left.refetch} />
      )}
      <Row flexWrap="wrap" gap={16} marginBottom={24}>
        <PrimaryButton flexGrow={1} flexShrink={1} onPress={topUp}>
          {t('RechargeAccount').trim()}
        </PrimaryButton>
        <SecondaryButton
          flexGrow={1}
          flexShrink={1}
          isLoading={history.isLoading}
          onPress={payments.navigateToHistory}
        >
          {t('History')}
        </SecondaryButton>
      </Row>
      {activeProducts.length > 0 && (
        <>
          <SectionTitle>{t('CreditCardTitle')}</SectionTitle>
          <MsisdnCardTile msisdn={selectedMsisdn} navigation="MANAGE_CARD" skipMsisdn />
          <SectionTitle marginTop={8}>{t('RecurringPackages')}</SectionTitle>
          {activeProducts.map((product) => (
            <ProductTile key={product.productId} product={product} />
          ))}
        </>
      )}
    </>
  );
}

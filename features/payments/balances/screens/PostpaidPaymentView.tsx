/*
 * Lets the customer settle how much to pay, then passes the amount to the payment operator or to
 * the transfer details. State runs one way: the chosen documents give the checkbox items, and the
 * checked items give the amount, which may then be typed over. Validity, the event and the payment
 * all follow from that one text, so there is no second total to keep in step.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import type { BillingPeriod } from '@/core/api';
import { useEventPublisher } from '@/core/events';
import { formatDecimalNumber } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { SelectedContextTile } from '@/shell/context';
import type { ScreenProps } from '@/shell/navigation';
import { Box, PrimaryButton, ScrollContainer, SecondaryButton, SectionTitle } from '@/ui-kit';

import { convertStringToNumber, sumLeftToPay } from '../../formatters';
import { AmountField } from '../components/AmountField';
import { BillsBanner } from '../components/BillsBanner';
import { DocumentPaymentCheckbox, type DocumentCheckboxItem } from '../components/DocumentPaymentCheckbox';
import { EInvoiceTile } from '../components/EInvoiceTile';
import { usePostpaidNavigation } from '../usePostpaidNavigation';
import { isInvalidTotalAmount, usePostpaidPayments } from '../usePostpaidPayments';
import { useStateFrom } from '../useStateFrom';

/**
 * A lasting default: a new array on each render would look like changed periods to anything that
 * compares by reference.
 */
const noPeriods: BillingPeriod[] = [];

/**
 * Gives text, not a number, because the input holds text and the result is compared with it below.
 */
const sumChecked = (items: readonly DocumentCheckboxItem[]) =>
  formatDecimalNumber(sumLeftToPay(items.filter(({ checked }) => checked).map(({ document }) => document)));

/** How much the customer pays: the sum of the chosen documents, or any other amount. */
export function PostpaidPaymentView({ route }: ScreenProps<'PostpaidPaymentView'>) {
  const { t } = useTranslation('PostpaidPaymentView');
  const { billingPeriods = noPeriods } = route.params ?? {};
  const payments = usePostpaidPayments(billingPeriods);
  const { subscriptionBalance, chosenDocuments, allPaidFor, showNoBillsContent } = payments;
  const go = usePostpaidNavigation();
  const { publishMsisdnDetailsEvent } = useEventPublisher();
  useTitleAnnouncement(t('Title'));

  // Each document starts out checked, so the first amount covers all of them. Fresh documents
  // start the choice again.
  const [items, setItems] = useStateFrom(chosenDocuments, (documents): DocumentCheckboxItem[] =>
    documents.map((document) => ({ checked: true, document })),
  );
  // A change among the documents replaces an amount that was typed.
  const [amount, setAmount] = useStateFrom(items, sumChecked);
  const isInvalid = isInvalidTotalAmount(amount);
  // Keeps an error from greeting a customer who has no documents and has typed nothing, as the
  // amount then still equals the computed sum. With documents the error shows at once. The pay
  // button heeds `isInvalid` alone, so it stays disabled even while the message is held back.
  const isTouched = items.length > 0 || amount !== sumChecked(items);

  const msisdn = subscriptionBalance?.msisdn;
  // The number serves the event and the operator's payment, while the transfer screen is given the
  // text as it stands.
  const total = convertStringToNumber(amount);
  // Runs when the screen gains focus, and again when the number or the total changes while it is
  // in focus. Without `useCallback` it would run after every render and publish the same event
  // over and over.
  useFocusEffect(
    useCallback(() => {
      // A total of 1 or less is not published; going from 20 to 30 publishes a second time, with
      // 30.
      if (total > 1) publishMsisdnDetailsEvent('payment_summary_view', msisdn, undefined, total);
    }, [publishMsisdnDetailsEvent, msisdn, total]),
  );

  return (
    <ScrollContainer scrollBehavior="scrollToBottom">
      <SelectedContextTile showAdditionalNumbers />
      {allPaidFor && <BillsBanner state="anyAmount" />}
      {payments.eInvoiceDisabled && <EInvoiceTile onPress={go.navigateToGreenInvoice} />}
      {items.length > 0 && (
        <>
          <SectionTitle marginTop={8}>{t('ToPay')}</SectionTitle>
          <DocumentPaymentCheckbox checkBoxItems={items} setCheckboxItems={setItems} />
        </>
      )}
      <Box flexGrow={1} minHeight={24} />
      <AmountField
        label={t(allPaidFor || showNoBillsContent ? 'DonateInput' : 'ToPay')}
        spokenLabel={t(allPaidFor ? 'DonateInput' : 'ToPay')}
        amount={amount}
        onChange={setAmount}
        isInvalid={isInvalid && isTouched}
      />
      <PrimaryButton marginTop={24} disabled={isInvalid} onPress={() => go.onMoveToBlueMedia(total)}>
        {t('MoveToPayments')}
      </PrimaryButton>
      <SecondaryButton marginTop={16} onPress={() => go.onDataTransferPress(amount)}>
        {t('TransferData')}
      </SecondaryButton>
    </ScrollContainer>
  );
}

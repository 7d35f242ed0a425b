/*
 * Lets the customer settle the amount of a payment and passes it on to the payment or to the bank
 * transfer details. The route names the bills, useAmountToPay turns them into documents and a
 * proposed amount, and the field, the tiles and both buttons work from that one state. The amount
 * stays text while it is edited and becomes a number only for the event and the payment.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useEventPublisher } from '@/core/events';
import { convertStringToNumber } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { SelectedContextTile } from '@/shell/context';
import { AmountField } from '@/shell/forms';
import type { ScreenProps } from '@/shell/navigation';
import { Box, PrimaryButton, ScrollContainer, SecondaryButton, SectionTitle } from '@/ui-kit';

import { BillsBanner } from '../bills/BillsBanner';
import { DocumentPaymentCheckbox } from './DocumentPaymentCheckbox';
import { EInvoiceTile } from '../EInvoiceTile';
import { useAmountToPay } from './useAmountToPay';
import { usePostpaidNavigation } from './usePostpaidNavigation';
import { isInvalidTotalAmount, usePostpaidPayments } from './usePostpaidPayments';

/** How much the customer pays: the sum of the chosen documents, or any other amount. */
export function PostpaidPaymentView({ route }: ScreenProps<'PostpaidPaymentView'>) {
  const { t } = useTranslation('PostpaidPaymentView');
  // This list is handed to the payment just as it came. If it is empty the proposal covers all
  // unpaid bills, but the payment still names none.
  const { bills: chosen = [] } = route.params ?? {};
  const payments = usePostpaidPayments();
  const { subscriptionBalance, allPaidFor, showNoBillsContent } = payments;
  // Before a bill is due none is chosen, and all are meant.
  const bills =
    chosen.length > 0
      ? payments.financialDocumentBills.filter(({ billId }) => chosen.includes(billId))
      : payments.notPaidBills;
  // The amount follows the ticked documents until something is typed, and isTyped tells the two
  // cases apart. What remains in choice are the functions that read and change this state.
  const { isOwed, documents, amount, isTyped, ...choice } = useAmountToPay(bills);
  const go = usePostpaidNavigation();
  const { publishMsisdnDetailsEvent } = useEventPublisher();
  useTitleAnnouncement(t('Title'));

  // An invalid amount always disables the payment button, but it is explained only if something
  // was typed or is owed. With no bills, an untouched field shows no message, while a typed 0,99
  // does.
  const isInvalid = isInvalidTotalAmount(amount);
  const msisdn = subscriptionBalance?.msisdn;
  // The typed text has a decimal comma: 12,5 becomes 12.5 here, and this number is what the
  // payment gets. The transfer button gets the text instead.
  const total = convertStringToNumber(amount);
  // Runs when the screen gains focus, and again while it has focus if the total or the number
  // changes, because the callback is then a new one. useCallback keeps other renders from sending
  // the event again.
  useFocusEffect(
    useCallback(() => {
      if (total > 1) publishMsisdnDetailsEvent('payment_summary_view', msisdn, undefined, total);
    }, [publishMsisdnDetailsEvent, msisdn, total]),
  );

  return (
    <ScrollContainer keepsEndInView>
      <SelectedContextTile showAdditionalNumbers />
      {allPaidFor && <BillsBanner state="anyAmount" />}
      {!allPaidFor && !isOwed && bills.length > 0 && <BillsBanner state="chosenPaid" />}
      {payments.eInvoiceDisabled && <EInvoiceTile onPress={go.navigateToGreenInvoice} />}
      {documents.length > 0 && (
        <>
          <SectionTitle marginTop={8}>{t('ToPay')}</SectionTitle>
          <DocumentPaymentCheckbox
            documents={documents}
            isChecked={choice.isChecked}
            onToggle={choice.toggle}
          />
        </>
      )}
      <Box flexGrow={1} minHeight={24} />
      <AmountField
        label={t(allPaidFor || showNoBillsContent ? 'DonateInput' : 'ToPay')}
        spokenLabel={t(allPaidFor ? 'DonateInput' : 'ToPay')}
        amount={amount}
        onChange={choice.setAmount}
        problem={isInvalid && (isTyped || isOwed) ? t('InvalidMessageInput') : undefined}
      />
      <PrimaryButton
        marginTop={24}
        disabled={isInvalid}
        onPress={() => go.onMoveToBlueMedia(total, chosen, isTyped || undefined)}
      >
        {t('MoveToPayments')}
      </PrimaryButton>
      <SecondaryButton marginTop={16} onPress={() => go.onDataTransferPress(amount)}>
        {t('TransferData')}
      </SecondaryButton>
    </ScrollContainer>
  );
}

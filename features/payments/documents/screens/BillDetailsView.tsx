/*
 * Shows the bill held in the store: its month, total and shared details, then its documents and
 * instalments, and last the offer of duplicates. The tiles lead on to an invoice or an instalment
 * plan, and useDuplicates tells what can be ordered.
 */
import type { FinancialBill } from '@/core/api';
import { formatCurrency, formatFullMonthYear, formatMonth, isCurrentYear } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { selectSelectedBill, useAppSelector } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { ScrollContainer, SectionTitle, Typography } from '@/ui-kit';

import { getBillingPeriod } from '../../formatters';
import { Details } from '../components/Details';
import { OrderButton, RetentionNotice } from '../components/DuplicateOffer';
import { InstallmentTile } from '../components/InstallmentTile';
import { InvoiceTile } from '../components/InvoiceTile';
import { isBillPaid } from '../documentRules';
import { useDuplicates } from '../useDuplicates';

function getMonth(bill: FinancialBill) {
  // The end of the billing period names the month; if it is empty or absent, createDate does.
  const date = getBillingPeriod(bill).to || bill.createDate;
  // In 2026 a period that ends on 1 February 2026 is named by its month alone, and one that ends
  // on 31 December 2025 with its year.
  return isCurrentYear(date) ? formatMonth(date) : formatFullMonthYear(date);
}

/** The bill that was chosen. */
export function BillDetailsView() {
  const bill = useAppSelector(selectSelectedBill);
  // Renders nothing while no bill is chosen, so BillDetails can rely on having one.
  return bill ? <BillDetails bill={bill} /> : null;
}

function BillDetails({ bill }: { bill: FinancialBill }) {
  const { t } = useTranslation('FinancialDocumentsView');
  const { ofBill: orderable } = useDuplicates();
  const { invoices = [], installments = [] } = bill;
  // isPaid follows the spread so that the computed state wins. The retention notice also appears
  // for a bill without documents, whereas the button needs something to order. Instalments are
  // keyed by their position in the list.
  return (
    <ScrollContainer>
      {bill.createDate ? (
        <AccessibilityTitle marginBottom={24}>{t('BillsDateMonthTitle') + getMonth(bill)}</AccessibilityTitle>
      ) : null}
      <Typography variant="bodyMedium1">{t('Amount')}</Typography>
      <Typography variant="headline4" fontVariant={['tabular-nums']} marginBottom={24}>
        {formatCurrency(bill.totalAmount)}
      </Typography>
      <Details {...bill} isPaid={isBillPaid(bill)} />
      {invoices.length > 0 && <SectionTitle marginTop={8}>{t('FinancialDocuments')}</SectionTitle>}
      {invoices.map((invoice) => (
        <InvoiceTile key={`${invoice.documentType} ${invoice.documentId}`} invoice={invoice} />
      ))}
      {installments.length > 0 && <SectionTitle marginTop={8}>{t('Installments')}</SectionTitle>}
      {installments.map((installment, position) => (
        <InstallmentTile key={position} installment={installment} />
      ))}
      {(invoices.length === 0 || orderable.length > 0) && <RetentionNotice />}
      {orderable.length > 0 && <OrderButton />}
    </ScrollContainer>
  );
}

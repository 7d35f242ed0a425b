/*
 * Shows the details of one bill as a single long list. The instalments are the rows, while the
 * month, amount, details and invoices stand in the list's header, and the notice and button for
 * duplicates in its footer. The bill comes from `useOpenDocuments`, and the part that draws it is
 * mounted only when there is one, so its hooks can count on a bill.
 */
import type { FinancialBill } from '@/core/api';
import { formatFullMonthYear } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { ScrollContainer, SectionTitle } from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import { getBillMonth, isBillPaid } from '../bills/bills';
import { Amount } from './Amount';
import { Details } from './Details';
import { DuplicateOrderButton, RetentionNotice } from '../duplicates/DuplicateOffer';
import { InstallmentTile } from './InstallmentTile';
import { InvoiceTile } from './InvoiceTile';
import { useDuplicates } from '../duplicates/useDuplicates';
import { useOpenDocuments } from './useOpenDocuments';

/** The bill that was chosen: a few documents, and an instalment of each agreement. */
export function BillDetailsView() {
  const { bill } = useOpenDocuments();
  return bill ? <BillDetails bill={bill} /> : null;
}

function BillDetails({ bill }: { bill: FinancialBill }) {
  const { t } = useTranslation('FinancialDocumentsView');
  // Decides on the footer: the button needs at least one orderable document, the notice shows then
  // too, and also when the bill has no invoices. Two invoices with nothing orderable give neither.
  const { ofBill: orderable } = useDuplicates();
  // A bill may lack either list; the empty defaults let the lengths below be read and drop the
  // section titles.
  const { invoices = [], installments = [] } = bill;
  // Without a creation date there is no month, and the title is left out.
  const month = bill.createDate && getBillMonth(bill, formatFullMonthYear);
  return (
    <ScrollContainer noScroll>
      <LongList
        data={installments}
        keyExtractor={(_installment, position) => String(position)}
        renderItem={({ item }) => <InstallmentTile installment={item} />}
        ListHeaderComponent={
          <>
            {month ? (
              <AccessibilityTitle marginBottom={24}>{t('BillsDateMonthTitle') + month}</AccessibilityTitle>
            ) : null}
            <Amount amount={bill.totalAmount} />
            <Details {...bill} isPaid={isBillPaid(bill)} />
            {invoices.length > 0 && <SectionTitle marginTop={8}>{t('FinancialDocuments')}</SectionTitle>}
            {invoices.map((invoice) => (
              <InvoiceTile key={`${invoice.documentType} ${invoice.documentId}`} invoice={invoice} />
            ))}
            {installments.length > 0 && <SectionTitle marginTop={8}>{t('Installments')}</SectionTitle>}
          </>
        }
        ListFooterComponent={
          <>
            {(invoices.length === 0 || orderable.length > 0) && <RetentionNotice />}
            {orderable.length > 0 && <DuplicateOrderButton />}
          </>
        }
      />
    </ScrollContainer>
  );
}

/*
 * Shows the invoice that useOpenDocuments gives: its kind and number, the amount after
 * corrections, the corrections themselves, the shared details and the connected documents. Files
 * that come with the invoice are opened through useFileDownload, documents that can be ordered
 * bring up the order button, and ordered ones are listed as pending. useDuplicates is not told
 * which invoice is on screen, so its lists follow a selection kept outside this component.
 */
import type { FinancialInvoice } from '@/core/api';
import { formatDayFullMonth } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useRequireSsoLogin } from '@/shell/session';
import { AccessibilityTitle } from '@/shell/accessibility';
import {
  Box,
  DocumentIcon,
  DocumentTile,
  Row,
  ScrollContainer,
  SectionTitle,
  Tile,
  Typography,
} from '@/ui-kit';

import { isInvoicePaid, calculateInvoiceCorrection } from '../bills/bills';
import { Amount } from './Amount';
import { AmountTile } from './AmountTile';
import { Details } from './Details';
import { DuplicateOrderButton, RetentionNotice } from '../duplicates/DuplicateOffer';
import type { DuplicateDocumentRef } from '../duplicates/duplicateRules';
import { useDocumentKind } from './useDocumentKind';
import { useDuplicates } from '../duplicates/useDuplicates';
import { useFileDownload } from './useFileDownload';
import { useOpenDocuments } from './useOpenDocuments';

/** The invoice that was chosen. */
export function InvoiceDetailsView() {
  const { invoice } = useOpenDocuments();
  // Nothing is rendered without an invoice. The split lets InvoiceDetails count on having one and
  // call its hooks without conditions.
  return invoice ? <InvoiceDetails invoice={invoice} /> : null;
}

function InvoiceDetails({ invoice }: { invoice: FinancialInvoice }) {
  const { t } = useTranslation('FinancialDocumentsView');
  const getKind = useDocumentKind();
  const { ofInvoice: orderable, pendingOfInvoice: pending } = useDuplicates();
  // Absent lists count as empty, so their lengths can be read below without a check.
  const { corrections = [], files = [] } = invoice;
  // The uncorrected amount is passed as formerAmount where there are corrections, and left
  // undefined otherwise. In Details, isPaid stands after the spread so that the computed state
  // wins over a field of the same name in the invoice.
  return (
    <ScrollContainer>
      <AccessibilityTitle>{getKind(invoice.documentType)}</AccessibilityTitle>
      {invoice.createDate ? (
        <Typography variant="bodyMedium1">
          {t('DocumentDate', { date: formatDayFullMonth(invoice.createDate) })}
        </Typography>
      ) : null}
      <Typography variant="bodyMedium1" marginBottom={24}>
        {invoice.documentId}
      </Typography>
      <Amount
        amount={calculateInvoiceCorrection(invoice)}
        formerAmount={corrections.length > 0 ? invoice.amount : undefined}
      />
      {corrections.length > 0 && (
        <Box marginBottom={24}>
          <SectionTitle marginTop={8}>{t('Corrections')}</SectionTitle>
          {corrections.map(({ documentId, documentType, amount }) => (
            <AmountTile key={documentId} title={getKind(documentType)} amount={amount}>
              <Typography variant="bodySmall1">{documentId}</Typography>
            </AmountTile>
          ))}
        </Box>
      )}
      <Details {...invoice} isPaid={isInvoicePaid(invoice)} />
      {files.length + orderable.length > 0 && (
        <SectionTitle marginTop={8}>{t('ConnectedDocuments')}</SectionTitle>
      )}
      {orderable.length > 0 && <RetentionNotice />}
      {files.map((file) => (
        <FileTile key={file.id} file={file} />
      ))}
      <PendingDuplicates documents={pending} />
      {orderable.length > 0 && <DuplicateOrderButton params={{ docType: 'INVOICE' }} />}
    </ScrollContainer>
  );
}

/** What can be downloaded at once. */
function FileTile({ file }: { file: NonNullable<FinancialInvoice['files']>[number] }) {
  const { requireSSoLogin } = useRequireSsoLogin();
  // Each tile calls the hook for its own file, so one download marks one tile as busy and the
  // others can still be pressed.
  const { open, isLoading } = useFileDownload(file);
  // requireSSoLogin wraps open instead of being called on the press itself. A customer who was
  // signed in automatically and declines to sign in downloads nothing.
  return (
    <DocumentTile name={file.name} url={file.id} isLoading={isLoading} onPress={requireSSoLogin(open)} />
  );
}

/** What was ordered and is still being made. */
function PendingDuplicates({ documents }: { documents: DuplicateDocumentRef[] }) {
  const { t } = useTranslation('DuplicateDocumentView');
  const getKind = useDocumentKind();
  // The key joins type and id, so documents of different types may share an id. An empty list
  // renders nothing.
  return documents.map(({ id, type }) => (
    <Tile key={`${type} ${id}`} marginBottom={12}>
      <Tile.Header leftIcon={<DocumentIcon width={24} height={24} />}>
        <Row flex={1} flexWrap="wrap" justifyContent="space-between" columnGap={16}>
          <Typography variant="bodyMedium1">{getKind(type)}</Typography>
          <Typography variant="bodyMedium1">{t('DuplicatePending')}</Typography>
        </Row>
      </Tile.Header>
    </Tile>
  ));
}

import { day } from '../data/dates';
import type { Account } from '../records/account';
import type { BillDates, Entry, Invoice } from '../records/money';
import { sum } from './entries';

const storage = 90 * day;

/** The letters that begin the numbers of documents which are no invoice. */
const others = { GooglePlay: 'GP', InstallmentNote: 'NR', Other: 'O' };
const isOther = (type: string): type is keyof typeof others => type in others;

const invoiceTypeOf = ({ invoiceType, earlierInvoiceTypes }: Account, { createDate }: BillDates) =>
  (earlierInvoiceTypes.find(({ until }) => createDate < until)?.type ?? invoiceType) === 'paper'
    ? 'Invoice'
    : 'EInvoice';

/** Charges of a closed period stand on its invoice, except those that have a document of their own. */
const documentOf = ({ kind }: Entry, invoiceType: string | undefined) =>
  kind === 'appStore' ? 'GooglePlay' : kind === 'instalment' ? 'InstallmentNote' : (invoiceType ?? 'Other');

const fileOf = (documentId: string, name: string) => ({
  id: documentId.replaceAll('/', '-'),
  name,
  fullFilename: name,
});

/** An invoice's files are kept for 90 days; after that a duplicate can be ordered, as always of a list of calls. */
function storedDocuments(
  { billType, duplicates }: Account,
  number: string,
  createDate: string,
): Pick<Invoice, 'files' | 'reprintStatus' | 'relatedDocuments'> {
  const [documentId, listId] = [`F/${number}`, `S/${number}`];
  const month = createDate.slice(0, 7);
  const isStored = Date.now() - Date.parse(createDate) < storage || duplicates[documentId] === 'ready';
  const hasList = duplicates[listId] === 'ready';
  return {
    files: [
      ...(isStored ? [fileOf(documentId, `faktura-${month}.pdf`)] : []),
      ...(hasList ? [fileOf(listId, `rachunek-szczegolowy-${month}.pdf`)] : []),
    ],
    reprintStatus: isStored ? null : (duplicates[documentId] ?? 'available'),
    relatedDocuments:
      billType === 'detailed' && !hasList
        ? [
            {
              documentId: listId,
              documentType: 'DetailedBill',
              reprintStatus: duplicates[listId] ?? 'available',
            },
          ]
        : null,
  };
}

/** What a document came to. */
export const amountOf = ({ amount, corrections }: Invoice) =>
  sum([amount, ...(corrections ?? []).map((correction) => correction.amount)]);

/** The documents that a period's charges stand on, its invoice first: that is what corrections are about. */
export function invoicesOf(
  account: Account,
  charges: Entry[],
  corrections: Entry[],
  dates: BillDates,
  isClosed: boolean,
): Invoice[] {
  const number = `${account.billAccountCode}/${dates.billingPeriod.to.slice(0, 7).replace('-', '/')}`;
  const invoiceType = isClosed ? invoiceTypeOf(account, dates) : undefined;
  const types = new Set(charges.map((charge) => documentOf(charge, invoiceType)));
  return [...types]
    .toSorted((one, other) => Number(isOther(one)) - Number(isOther(other)))
    .map((documentType) => {
      const listed = charges.filter((charge) => documentOf(charge, invoiceType) === documentType);
      const common = {
        ...dates,
        documentType,
        amount: sum(listed.map(({ amount }) => -amount)),
        paidAmount: 0,
      };
      return isOther(documentType)
        ? { ...common, documentId: `${others[documentType]}/${number}`, files: [], corrections: null }
        : {
            ...common,
            documentId: `F/${number}`,
            corrections: corrections.map(({ amount }, i) => ({
              documentId: `K/${number}/${i + 1}`,
              documentType: 'CorrectiveInvoice',
              amount: -amount,
            })),
            ...storedDocuments(account, number, dates.createDate),
          };
    });
}

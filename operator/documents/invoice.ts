/*
 * Lays out one invoice as a PDF, from the parties down to the payment details. The account
 * supplies the buyer and the bank account number, the invoice supplies the dates and amounts, and
 * pdfAnswer wraps the drawing in a response.
 */
import { sum } from '../books/entries';
import { amountOf } from '../books/invoices';
import { zloty } from '../books/payments';
import type { Account } from '../records/account';
import type { Invoice } from '../records/money';
import { margin, pdfAnswer, rows } from './pdf';

const names: Record<string, string> = {
  GooglePlay: 'Zakupy w sklepie z aplikacjami',
  InstallmentNote: 'Nota',
};

/**
 * The fixed time zone keeps the date independent of the server: 23:30 UTC on 31 January is already
 * 1 February in Warsaw.
 */
const day = (moment: string) =>
  new Date(moment).toLocaleDateString('pl-PL', { timeZone: 'Europe/Warsaw', dateStyle: 'long' });

const taxRate = 0.23;

/**
 * 17 fixed digits, the first 8 of the account code and a final 0 make 26, which needs a code of at
 * least 8 characters.
 */
export const bankAccountOf = ({ billAccountCode }: Account) =>
  `61109010140000071${billAccountCode.slice(0, 8)}0`;

/** A plain invoice: who, for what, how much, until when, and where to. */
export function invoicePdf(account: Account, invoice: Invoice) {
  const { documentId, documentType, amount, billingPeriod, createDate, paymentDate, corrections } = invoice;
  const title = `${names[documentType] ?? 'Faktura'} ${documentId}`;
  // The amount includes tax: 123 gives 100 net. The VAT row is the amount less this net, so both
  // rows add up to the amount again.
  const net = sum([amount / (1 + taxRate)]);
  // Document ids may contain slashes, which a file name cannot.
  return pdfAnswer(`${documentId.replaceAll('/', '-')}.pdf`, title, (sheet) => {
    sheet.fontSize(16).text(title, margin, 110).fontSize(10).moveDown();
    const { street, postalCode, city } = account.address;
    rows(sheet, [
      ['Sprzedawca', 'Zorvo sp. z o.o., ul. Prosta 1, 00-002 Warszawa'],
      ['Nabywca', `Konto ${account.billAccountCode}, ul. ${street}, ${postalCode} ${city}`],
      ['Data wystawienia', day(createDate)],
      ['Okres rozliczeniowy', `${day(billingPeriod.from)} – ${day(billingPeriod.to)}`],
    ]);
    sheet.moveDown();
    rows(
      sheet,
      [
        ['Usługi telekomunikacyjne (netto)', zloty(net)],
        ['VAT 23%', zloty(sum([amount, -net]))],
        ...(corrections ?? []).map((one): [string, string] => [
          `Korekta ${one.documentId}`,
          zloty(one.amount),
        ]),
      ],
      { align: 'right' },
    );
    // 539 is the margin of 56 plus the 483 that rows takes by default, so the line ends where the
    // values do.
    sheet.moveTo(margin, sheet.y).lineTo(539, sheet.y).stroke().moveDown().fontSize(14);
    rows(sheet, [['Razem', zloty(amountOf(invoice))]], { align: 'right' });
    // The account number is printed as two digits and then groups of four; trim drops the space
    // after the last group.
    sheet.fontSize(10).moveDown();
    rows(sheet, [
      ['Termin płatności', day(paymentDate)],
      [
        'Numer rachunku',
        bankAccountOf(account)
          .replace(/^(..)|(.{4})/g, '$1$2 ')
          .trim(),
      ],
    ]);
  });
}

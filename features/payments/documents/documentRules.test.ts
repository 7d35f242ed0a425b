/*
 * Checks the rules for invoices: how corrections change the amount, when an invoice counts as
 * paid, and which of its documents can be ordered or are pending. Invoices are built from one base
 * with overrides.
 */
import type { FinancialInvoice } from '@/core/api';

import { isInvoicePaid } from '../bills';
import { calculateInvoiceCorrection, getOrderable, getPending } from './documentRules';

const invoice = (rest: Partial<FinancialInvoice>): FinancialInvoice => ({
  documentId: 'F/1',
  documentType: 'Invoice',
  amount: 100,
  paidAmount: 80,
  createDate: '2026-01-05',
  paymentDate: '2026-01-20',
  ...rest,
});
/**
 * The corrected amount is 100 - 20 - 5.5 = 74.5. The 80 paid lies between that and the full 100,
 * so the paid check shows which of the two it is measured against.
 */
const corrected = invoice({
  corrections: [
    { documentId: 'K/1', amount: -20 },
    { documentId: 'K/2', amount: -5.5 },
  ],
});

test('corrections change the amount, but not what has to be paid', () => {
  expect(calculateInvoiceCorrection(corrected)).toBe(74.5);
  expect(isInvoicePaid(corrected)).toBe(false);
});

/**
 * R/2 has no reprintStatus and is expected in neither list, whatever the row.
 */
const related = (reprintStatus: string) => [
  { documentId: 'R/1', documentType: 'OCC', reprintStatus },
  { documentId: 'R/2', documentType: 'OCC' },
];
const own = { id: 'F/1', type: 'Invoice' };
const other = { id: 'R/1', type: 'OCC' };

// The columns are the status of the invoice, that of R/1, what was ordered, and then what is
// expected as orderable and as pending. An order moves a document from the first list to the
// second, but it has to match in type as well as id: the third row orders F/1 as OCC and changes
// nothing. In the fifth row a document both pending and ordered is listed once.
test.each([
  ['available', 'available', [], [own, other], []],
  ['available', 'available', [own], [other], [own]],
  ['available', 'available', [{ ...own, type: 'OCC' }], [own, other], []],
  ['pending', 'pending', [], [], [other, own]],
  ['pending', 'none', [own], [], [own]],
  [undefined, 'none', [own, other], [], []],
])(
  'an invoice that is %p with a document that is %p, after the order of %j',
  (reprintStatus, status, ordered, orderable, pending) => {
    const document = invoice({ reprintStatus, relatedDocuments: related(status) });
    expect(getOrderable(document, ordered)).toEqual(orderable);
    expect(getPending(document, ordered)).toEqual(pending);
  },
);

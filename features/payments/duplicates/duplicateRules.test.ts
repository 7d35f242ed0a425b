/*
 * Checks which documents of an invoice can be ordered and which are being made. Each row gives the
 * status of the invoice, the status of one related document, the orders made so far, and the two
 * expected lists.
 */
import type { FinancialInvoice } from '@/core/api';

import { getOrderable, getPending } from './duplicateRules';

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
 * The second document has no reprint status, so it must turn up in neither list.
 */
const related = (reprintStatus: string) => [
  { documentId: 'R/1', documentType: 'OCC', reprintStatus },
  { documentId: 'R/2', documentType: 'OCC' },
];
const own = { id: 'F/1', type: 'Invoice' };
const other = { id: 'R/1', type: 'OCC' };

// The third row has an order with the same id but another type, which must change nothing. Pending
// lists put the related document before the invoice.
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

/*
 * Checks the bill helpers on small literal objects: which period a bill gets, how it is named,
 * when it counts as paid and how corrections enter an amount. The objects hold little more than
 * what the helpers read and are partly cast to the API types, so a helper that starts to read
 * another field needs it added here.
 */
import type { FinancialBill, FinancialInvoice } from '@/core/api';

import { calculateInvoiceCorrection, getBillingPeriod, isBillPaid, isInvoicePaid, nameBills } from './bills';

test('a bill covers its own period, or that of the first invoice that knows one', () => {
  const march = { from: '2026-03-01', to: '2026-03-31' };
  const unknown = { from: '', to: '' };
  const invoices = [{ billingPeriod: unknown }, {}, { billingPeriod: march }];
  const periodOf = (bill: object) => getBillingPeriod(bill as FinancialBill);
  expect(periodOf({ invoices })).toBe(march);
  // A period of the bill's own wins even with empty dates: the fallback to the invoices is for a
  // missing period.
  expect(periodOf({ invoices, billingPeriod: unknown })).toBe(unknown);
  expect(periodOf({})).toEqual(unknown);
});

test('two bills of one month are two bills, and keep their names when a document is added', () => {
  const billingPeriod = { from: '2026-03-01', to: '2026-03-31' };
  const bill = { billingPeriod, createDate: '2026-04-02', invoices: [{ documentId: 'F/1' }] };
  const others = [{ ...bill, createDate: '2026-04-03' }, bill];
  const namesOf = (bills: FinancialBill[]) => nameBills(bills).map(({ billId }) => billId);
  // The first and the last bill are the same object, so only the position at the end, 1 or 2,
  // tells their names apart.
  const names = namesOf([bill, ...others]);
  expect(new Set(names).size).toBe(3);
  expect(namesOf([{ ...bill, invoices: [{ documentId: 'F/2' }, ...bill.invoices] }, ...others])).toEqual(
    names,
  );
});

test.each([
  [{ totalAmount: 100, totalPaidAmount: 99.99 }, false],
  [{ totalAmount: 100, totalPaidAmount: 100 }, true],
  [{ totalAmount: 100 }, false],
  [{ totalPaidAmount: 100 }, undefined],
])('the bill %j is paid: %p', (bill, isPaid) => expect(isBillPaid(bill)).toBe(isPaid));

test('corrections change the amount of an invoice, and what has to be paid', () => {
  const corrections = [{ amount: -20.1 }, { amount: -5.4 }];
  const corrected = { amount: 100, corrections } as FinancialInvoice;
  expect(calculateInvoiceCorrection(corrected)).toBe(74.5);
  // 100 - 20.1 - 5.4 leaves 74.5 to pay, so 74.49 falls short although nothing near 100 is asked.
  expect(isInvoicePaid({ ...corrected, paidAmount: 74.49 })).toBe(false);
  expect(isInvoicePaid({ ...corrected, paidAmount: 74.5 })).toBe(true);
});

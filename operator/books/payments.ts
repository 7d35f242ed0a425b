/*
 * Brings a payment from the customer's answer to the books. The answer is marked at once, while
 * the outcome goes through the world's queue of orders; when it is carried out, each item gets its
 * entry, if paid, and a notification either way.
 */
import type { Transaction, World } from '../records/world';
import { later } from '../world/orders';
import { push } from '../world/push';
import { enter, sum } from './entries';

export const zloty = (amount: number) => `${amount.toFixed(2).replace('.', ',')} zł`;

/**
 * What the customer pays, commission included; only the item amounts are entered in the books.
 */
export const total = ({ items, commission }: Transaction) =>
  sum([commission, ...items.map(({ amount }) => amount)]);

function end(world: World, transaction: Transaction, status: 'success' | 'error') {
  transaction.status = status;
  const paid = status === 'success';
  for (const { billAccountCode, amount } of transaction.items) {
    const account = transaction.customer.accounts.find((one) => one.billAccountCode === billAccountCode);
    // Entered as a positive amount, which lowers what a billed account owes.
    if (account && paid) enter(account, { amount, kind: 'payment', description: 'Wpłata' });
    push(world, {
      notification: {
        title: paid ? 'Płatność przyjęta' : 'Płatność odrzucona',
        body: `Konto ${billAccountCode}: ${zloty(amount)}`,
      },
      data: { operation: 'payment', status, billAccountCode },
    });
  }
}

/** The customer has answered on the payment page, once; the money takes its time. */
export function settle(world: World, transaction: Transaction, status: 'success' | 'error') {
  if (transaction.isAnswered) return;
  // Set before the outcome is queued, so that a second answer sent while the first is still
  // pending changes nothing.
  transaction.isAnswered = true;
  later(world, () => end(world, transaction, status));
}

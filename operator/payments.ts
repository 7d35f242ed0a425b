/*
 * Works out what transactions and accounts come to, and closes a transaction with its final
 * status. Closing goes through the items one by one: each looks up its billing account by code,
 * pays its bills on success and sends the app a push message.
 */
import { owed, pay, sum, billsOf } from './data/bills';
import type { Customer, Subscription } from './data/types';
import { push } from './push';
import type { World } from './world';

export interface Transaction {
  id: string;
  customer: Customer;
  items: { billAccountCode: string; amount: number }[];
  status: 'pending' | 'success' | 'error';
}

export interface CardProcess {
  subscription: Subscription;
  operatorId: string;
  status: 'pending' | 'success' | 'error';
}

/**
 * Items of 20 and 15.50 give 35.50, whatever the status of the transaction is.
 */
export const total = ({ items }: Transaction) => sum(items.map(({ amount }) => amount));

export const amountDue = (account: Customer['accounts'][number]) => sum(billsOf(account).map(owed));

/** Ends a transaction once: its bills are paid and the app hears of it. */
export function settle(world: World, transaction: Transaction, status: 'success' | 'error') {
  // Only a pending transaction gets past this, so a repeated result neither pays the bills twice
  // nor pushes again.
  if (transaction.status !== 'pending') return;
  transaction.status = status;
  const paid = status === 'success';
  for (const { billAccountCode, amount } of transaction.items) {
    const account = transaction.customer.accounts.find((one) => one.billAccountCode === billAccountCode);
    // A failed payment skips this but is still announced below, with the other title.
    if (account && paid) pay(account, amount);
    // One message goes out per item, not per transaction. The amount is written the Polish way:
    // 12.5 becomes "12,50 zł".
    push(world, {
      notification: {
        title: paid ? 'Płatność przyjęta' : 'Płatność odrzucona',
        body: `Konto ${billAccountCode}: ${amount.toFixed(2).replace('.', ',')} zł`,
      },
      data: { operation: 'payment', status, billAccountCode },
    });
  }
}

import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

/** How long the operator may take to book a payment, in ms. */
const BOOKED_AFTER = 24 * 60 * 60 * 1000;

/** What went to the payment operator's page. */
export interface StartedPayment {
  transactionId: string;
  /** One for each account. */
  items: readonly {
    billAccountCode: string;
    amount: number;
    /** What the account owed altogether by then, where that is known: once it owes less, the payment is booked. */
    owed?: number;
  }[];
  /** Milliseconds since the epoch. */
  startedAt: number;
}

interface StartedPaymentsState {
  /** Those that may not be booked yet, the newest first. */
  latest: StartedPayment[];
}

declare module './storeState' {
  interface StoreState {
    startedPayments: StartedPaymentsState;
  }
}

/** For what comes back from the storage. */
export function isStartedPayment(value: unknown): value is StartedPayment {
  const { transactionId, items, startedAt } = (value ?? {}) as Partial<StartedPayment>;
  return typeof transactionId === 'string' && Array.isArray(items) && typeof startedAt === 'number';
}

const initialState: StartedPaymentsState = { latest: [] };

/** One that seems to lie ahead is from before the clock was set back: nobody knows how long ago it was. */
const isRecent = ({ startedAt }: StartedPayment) => Math.abs(Date.now() - startedAt) < BOOKED_AFTER;

const startedPaymentsSlice = createSlice({
  name: 'started-payments',
  initialState,
  reducers: {
    rememberPayment: ({ latest }, { payload }: PayloadAction<StartedPayment>) => ({
      latest: [payload, ...latest.filter(isRecent)],
    }),
  },
});

export const startedPaymentsReducer = startedPaymentsSlice.reducer;
export const { rememberPayment } = startedPaymentsSlice.actions;

/**
 * The payments for one of these accounts that may not be booked yet, the newest first. Where nothing was owed only the same
 * amount counts: no debt tells when it is booked.
 */
export function findUnbookedPayments(
  { startedPayments: { latest } }: StoreState,
  asked: StartedPayment['items'],
) {
  const isMeant = (paid: StartedPayment['items'][number]) =>
    asked.some(
      ({ billAccountCode, amount, owed = Infinity }) =>
        billAccountCode === paid.billAccountCode && (paid.owed ? owed >= paid.owed : amount === paid.amount),
    );
  return latest.filter((payment) => isRecent(payment) && payment.items.some(isMeant));
}

import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

/** How long the operator may take to book a payment, in ms. */
const BOOKED_AFTER = 24 * 60 * 60 * 1000;

/** What went to the payment operator's page for one account. */
export interface StartedPayment {
  transactionId: string;
  billAccountCode: string;
  amount: number;
  /** What the account owed altogether by then, where that is known: once it owes less, the payment is booked. */
  owed?: number;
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
  const { transactionId, billAccountCode, startedAt } = (value ?? {}) as Partial<StartedPayment>;
  return (
    typeof transactionId === 'string' && typeof billAccountCode === 'string' && typeof startedAt === 'number'
  );
}

const initialState: StartedPaymentsState = { latest: [] };

const isRecent = ({ startedAt }: StartedPayment) => Date.now() - startedAt < BOOKED_AFTER;

const startedPaymentsSlice = createSlice({
  name: 'started-payments',
  initialState,
  reducers: {
    rememberPayments: ({ latest }, { payload }: PayloadAction<StartedPayment[]>) => ({
      latest: [...payload, ...latest.filter(isRecent)],
    }),
  },
});

export const startedPaymentsReducer = startedPaymentsSlice.reducer;
export const { rememberPayments } = startedPaymentsSlice.actions;

/** The payments of the same amount for one of these accounts that may not be booked yet, the newest first. */
export const findSamePayments = (
  { startedPayments: { latest } }: StoreState,
  asked: readonly Pick<StartedPayment, 'billAccountCode' | 'amount' | 'owed'>[],
) => {
  const isSame = (paid: StartedPayment) =>
    asked.some(
      ({ billAccountCode, amount, owed = Infinity }) =>
        billAccountCode === paid.billAccountCode && amount === paid.amount && owed >= (paid.owed ?? 0),
    );
  const same = latest.filter((paid) => isRecent(paid) && isSame(paid));
  return [...new Set(same.map(({ transactionId }) => transactionId))];
};

/*
 * Tracks card operations that wait for their final status, at most one for each number; adding,
 * looking up and deleting all go by that number.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

/** A payment card's operation that waits for its final status. */
export interface PaymentReferencePendingOperation {
  type: string;
  msisdn: string;
  processId: string;
  processType: string;
}

interface PaymentReferenceState {
  /** By number. */
  pendingOperations: Record<string, PaymentReferencePendingOperation | undefined>;
}

declare module './storeState' {
  interface StoreState {
    paymentReference: PaymentReferenceState;
  }
}

const initialState: PaymentReferenceState = { pendingOperations: {} };

const paymentReferenceSlice = createSlice({
  name: 'payment-reference',
  initialState,
  reducers: {
    addPaymentReferencePendingOperation: (
      state,
      { payload }: PayloadAction<PaymentReferencePendingOperation>,
    ) => {
      // A second operation for the same number takes the place of the first.
      state.pendingOperations[payload.msisdn] = { ...payload };
    },
    deletePaymentReferencePendingOperation: (state, { payload }: PayloadAction<string>) => {
      // Deleting a number that has no operation does nothing.
      delete state.pendingOperations[payload];
    },
  },
});

export const paymentReferenceReducer = paymentReferenceSlice.reducer;
export const { addPaymentReferencePendingOperation, deletePaymentReferencePendingOperation } =
  paymentReferenceSlice.actions;

/**
 * Takes the number first and returns the selector, which gives undefined when nothing is pending
 * for it.
 */
export const selectPaymentReferencePendingOperation = (msisdn: string) => (state: StoreState) =>
  state.paymentReference.pendingOperations[msisdn];

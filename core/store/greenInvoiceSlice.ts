/*
 * Remembers the one number selected for the green invoice, from the action that sets it to the
 * selector that reads it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

export interface GreenInvoiceState {
  /**
   * Undefined until the first choice; a later one overwrites it.
   */
  selectedMsisdn?: string;
}

const initialState: GreenInvoiceState = {};

const greenInvoiceSlice = createSlice({
  name: 'green-invoice',
  initialState,
  reducers: {
    setSelectedMsisdn: (state, { payload }: PayloadAction<string>) => {
      state.selectedMsisdn = payload;
    },
  },
});

export const greenInvoiceReducer = greenInvoiceSlice.reducer;
export const { setSelectedMsisdn } = greenInvoiceSlice.actions;

export const selectedGreenInvoiceMsisdn = (state: StoreState) => state.greenInvoice.selectedMsisdn;

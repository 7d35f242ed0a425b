/*
 * Keeps the bill, the invoice and the invoices to duplicate that one screen picks and another
 * reads through the selectors. The reducers return a copied state with one field replaced, so
 * picking an invoice leaves the picked bill alone. No action here clears a choice.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { Handed } from './handedRecords';
import type { StoreState } from './storeState';

interface FinancialDocumentsState {
  selectedBill?: Handed<'bill'>;
  selectedInvoice?: Handed<'invoice'>;
  selectedDuplicateInvoice: Handed<'duplicateInvoice'>[];
}

/**
 * The selectors below read the slice under this key, so the store has to mount the reducer under
 * the same name.
 */
declare module './storeState' {
  interface StoreState {
    financialDocuments: FinancialDocumentsState;
  }
}

const initialState: FinancialDocumentsState = { selectedDuplicateInvoice: [] };

const financialDocumentsSlice = createSlice({
  name: 'financial-documents',
  initialState,
  reducers: {
    setSelectedBill: (state, { payload }: PayloadAction<Handed<'bill'>>) => ({
      ...state,
      selectedBill: payload,
    }),
    setSelectedInvoice: (state, { payload }: PayloadAction<Handed<'invoice'>>) => ({
      ...state,
      selectedInvoice: payload,
    }),
    // The payload's list replaces the old one instead of joining it: three held and one sent leave
    // one.
    setSelectedInvoiceToDuplicate: (
      state,
      { payload }: PayloadAction<Pick<FinancialDocumentsState, 'selectedDuplicateInvoice'>>,
    ) => ({ ...state, selectedDuplicateInvoice: payload.selectedDuplicateInvoice }),
  },
});

export const financialDocumentReducer = financialDocumentsSlice.reducer;
export const { setSelectedBill, setSelectedInvoice, setSelectedInvoiceToDuplicate } =
  financialDocumentsSlice.actions;

export const selectSelectedBill = (state: StoreState) => state.financialDocuments.selectedBill;
export const selectSelectedInvoice = (state: StoreState) => state.financialDocuments.selectedInvoice;
export const selectSelectedDuplicateInvoice = (state: StoreState) =>
  state.financialDocuments.selectedDuplicateInvoice;

/*
 * Records for each company context whether its regulations were accepted, and answers yes only
 * when both are.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { CompanyContext } from './authSlice';
import type { StoreState } from './storeState';

interface RegulationsState {
  regulationsAccepted: Record<CompanyContext, boolean>;
}

declare module './storeState' {
  interface StoreState {
    regulations: RegulationsState;
  }
}

const initialState: RegulationsState = { regulationsAccepted: { MRN: false, SV: false } };

const regulationsSlice = createSlice({
  name: 'regulations',
  initialState,
  reducers: {
    acceptRegulations: (state, { payload }: PayloadAction<Partial<Record<CompanyContext, boolean>>>) => {
      const accepted = state.regulationsAccepted;
      // `??` falls back only for a missing value, so an explicit false withdraws an acceptance. {
      // MRN: true } followed by { SV: true } leaves both true.
      accepted.MRN = payload.MRN ?? accepted.MRN;
      accepted.SV = payload.SV ?? accepted.SV;
    },
  },
});

export const regulationsReducer = regulationsSlice.reducer;
export const { acceptRegulations } = regulationsSlice.actions;

export const selectRegulationsAccepted = ({ regulations }: StoreState) =>
  regulations.regulationsAccepted.SV && regulations.regulationsAccepted.MRN;

/*
 * Keeps names for instalment agreements in the store. Actions write or remove one entry by its id,
 * and the selector hands out the whole record, so a reader looks up its own id and must expect to
 * find nothing.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

interface AgreementsNameState {
  /** By the id of the instalment agreement. */
  names: Record<string, string>;
}

declare module './storeState' {
  interface StoreState {
    agreementsName: AgreementsNameState;
  }
}

const initialState: AgreementsNameState = { names: {} };

const agreementsNameSlice = createSlice({
  name: 'agreementsName',
  initialState,
  reducers: {
    setAgreementName: (state, { payload }: PayloadAction<{ id: string; name: string }>) => {
      // A second name for the same id replaces the first.
      state.names[payload.id] = payload.name;
    },
    deleteAgreementName: (state, { payload }: PayloadAction<{ id: string }>) => {
      delete state.names[payload.id];
    },
  },
});

export const agreementsNameReducer = agreementsNameSlice.reducer;
export const { setAgreementName, deleteAgreementName } = agreementsNameSlice.actions;

export const selectAgreementName = (state: StoreState) => state.agreementsName.names;

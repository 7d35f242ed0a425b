/*
 * Holds one list of SIM card records, empty until setSimCardData fills it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { Handed } from './handedRecords';
import type { StoreState } from './storeState';

interface ESimRegistrationState {
  simCardData: Handed<'simCard'>[];
}

declare module './storeState' {
  interface StoreState {
    esimRegistration: ESimRegistrationState;
  }
}

const initialState: ESimRegistrationState = { simCardData: [] };

const eSimRegistrationSlice = createSlice({
  name: 'esim-registration',
  initialState,
  reducers: {
    // Returns a whole new state, so the payload takes the place of the old list and is not added
    // to it; an empty array clears it.
    setSimCardData: (_state, { payload }: PayloadAction<Handed<'simCard'>[]>) => ({ simCardData: payload }),
  },
});

export const ESimRegistrationReducer = eSimRegistrationSlice.reducer;
export const { setSimCardData } = eSimRegistrationSlice.actions;

export const selectSimCardData = (state: StoreState) => state.esimRegistration.simCardData;

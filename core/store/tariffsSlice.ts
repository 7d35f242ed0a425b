/*
 * Keeps the one tariff handed from screen to screen, in memory only; it is also among the choices
 * that each screen store keeps for itself.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { Handed } from './handedRecords';
import type { StoreState } from './storeState';

interface TariffsState {
  tariff?: Handed<'tariff'>;
}

declare module './storeState' {
  interface StoreState {
    tariffs: TariffsState;
  }
}

const initialState: TariffsState = {};

const tariffsSlice = createSlice({
  name: 'tariffs',
  initialState,
  reducers: {
    // Replaces the whole state, so a field added to `TariffsState` later would be lost here unless
    // it is carried over.
    setTariff: (_state, { payload }: PayloadAction<Handed<'tariff'>>) => ({ tariff: payload }),
  },
});

export const tariffReducer = tariffsSlice.reducer;
export const { setTariff } = tariffsSlice.actions;

export const selectTariff = (state: StoreState) => state.tariffs.tariff;

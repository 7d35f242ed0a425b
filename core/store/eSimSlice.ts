/*
 * Keeps two choices for an eSIM: the subscription and the device it goes to. The second depends on
 * the first, so picking a subscription with another number clears the device, which has to be set
 * again afterwards. Both are undefined at the start.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { Handed } from './handedRecords';
import type { StoreState } from './storeState';

interface ESimState {
  selectedSubscription?: Handed<'simSubscription'>;
  /** Whether the eSIM goes to this device or to another. */
  selectedDeviceDestination?: 'CURRENT' | 'OTHER';
}

declare module './storeState' {
  interface StoreState {
    eSim: ESimState;
  }
}

const initialState: ESimState = {};

const eSimSlice = createSlice({
  name: 'e-sim',
  initialState,
  reducers: {
    setSelectedSubscription: (state, { payload }: PayloadAction<Handed<'simSubscription'>>) => {
      // A device was chosen for one card.
      if (payload.msisdn !== state.selectedSubscription?.msisdn) state.selectedDeviceDestination = undefined;
      // Stored after the comparison, which needs the old number. The same number again keeps the
      // device but takes the new record.
      state.selectedSubscription = payload;
    },
    setSelectedDeviceDestination: (
      state,
      { payload }: PayloadAction<ESimState['selectedDeviceDestination']>,
    ) => {
      state.selectedDeviceDestination = payload;
    },
  },
});

export const ESimReducer = eSimSlice.reducer;
export const { setSelectedSubscription, setSelectedDeviceDestination } = eSimSlice.actions;

export const selectSelectedSubscription = (state: StoreState) => state.eSim.selectedSubscription;
export const selectSelectedDeviceDestination = (state: StoreState) => state.eSim.selectedDeviceDestination;

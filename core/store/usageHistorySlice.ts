/*
 * Keeps in the Redux store which period and which kind of usage are selected for the usage
 * history. Each of the two actions replaces one field, and the selectors read the fields back from
 * `state.usageHistory`, so the reducer must be mounted under that key.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

/**
 * The union type below is derived from this tuple, so a value added here is accepted by the action
 * as well.
 */
export const UsageHistoryDaysRangeValues = ['1', '7', '30'] as const;
export type UsageHistoryDaysRange = (typeof UsageHistoryDaysRangeValues)[number];

export type UsageConnectionType = 'data' | 'voice' | 'sms_mms';

interface UsageHistoryState {
  selectedDays: UsageHistoryDaysRange;
  selectedConnectionType: UsageConnectionType;
}

declare module './storeState' {
  interface StoreState {
    usageHistory: UsageHistoryState;
  }
}

const initialState: UsageHistoryState = { selectedDays: '30', selectedConnectionType: 'voice' };

/**
 * The name goes into the action types, as in `usage-history/setUsageHistoryDays`; it is not the
 * state key.
 */
const usageHistorySlice = createSlice({
  name: 'usage-history',
  initialState,
  reducers: {
    setUsageHistoryDays: (state, { payload }: PayloadAction<UsageHistoryDaysRange>) => {
      state.selectedDays = payload;
    },
    setUsageHistoryConnectionType: (state, { payload }: PayloadAction<UsageConnectionType>) => {
      state.selectedConnectionType = payload;
    },
  },
});

export const usageHistoryReducer = usageHistorySlice.reducer;
export const { setUsageHistoryDays, setUsageHistoryConnectionType } = usageHistorySlice.actions;

export const selectUsageHistoryDays = (state: StoreState) => state.usageHistory.selectedDays;
export const selectUsageHistoryConnectionType = (state: StoreState) =>
  state.usageHistory.selectedConnectionType;

import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

export const UsageHistoryDaysRangeValues = ['1', '7', '30'] as const;

export interface UsageHistoryState {
  selectedDays: string;
  selectedConnectionType: string;
}

const initialState: UsageHistoryState = { selectedDays: '30', selectedConnectionType: 'voice' };

const usageHistorySlice = createSlice({
  name: 'usage-history',
  initialState,
  reducers: {
    setUsageHistoryDays: (state, { payload }: PayloadAction<string>) => {
      state.selectedDays = payload;
    },
    setUsageHistoryConnectionType: (state, { payload }: PayloadAction<string>) => {
      state.selectedConnectionType = payload;
    },
  },
});

export const usageHistoryReducer = usageHistorySlice.reducer;
export const { setUsageHistoryDays, setUsageHistoryConnectionType } = usageHistorySlice.actions;

export const selectUsageHistoryDays = (state: StoreState) => state.usageHistory.selectedDays;
export const selectUsageHistoryConnectionType = (state: StoreState) =>
  state.usageHistory.selectedConnectionType;

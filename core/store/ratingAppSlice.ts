/*
 * Keeps a flag and a counter of screen entries, the counter wrapping so that it stays within a
 * fixed range.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

/**
 * The number of different counts, not the highest one, which is 89.
 */
const ENTRY_COUNTS = 90;

interface RatingAppState {
  isRatingApp: boolean;
  /** How often the screen with the rating tile was entered, 0 to 89 and round again. */
  entryCount: number;
}

declare module './storeState' {
  interface StoreState {
    ratingApp: RatingAppState;
  }
}

const initialState: RatingAppState = { isRatingApp: false, entryCount: 0 };

const ratingAppSlice = createSlice({
  name: 'rating-app',
  initialState,
  reducers: {
    setIsRatingApp: (state, { payload }: PayloadAction<boolean>) => {
      state.isRatingApp = payload;
    },
    incrementEntryCount: (state) => {
      // The remainder comes after the addition, so 89 becomes 90 % 90, which is 0; the
      // notification counter does it the other way and restarts at 1.
      state.entryCount = (state.entryCount + 1) % ENTRY_COUNTS;
    },
  },
});

export const ratingAppReducer = ratingAppSlice.reducer;
export const { setIsRatingApp, incrementEntryCount } = ratingAppSlice.actions;

export const selectIsRatingApp = (state: StoreState) => state.ratingApp.isRatingApp;
export const selectEntryCount = (state: StoreState) => state.ratingApp.entryCount;

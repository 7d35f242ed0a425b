/*
 * Remembers which icon was picked for each number. setAvatar overwrites an earlier choice for the
 * same number and leaves the others alone.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

interface AvatarState {
  /** The icon chosen for each number. */
  selectedAvatars: Record<string, number>;
}

declare module './storeState' {
  interface StoreState {
    avatar: AvatarState;
  }
}

const initialState: AvatarState = { selectedAvatars: {} };

const avatarSlice = createSlice({
  name: 'avatar',
  initialState,
  reducers: {
    setAvatar: (state, { payload }: PayloadAction<{ msisdn: string; iconIndex: number }>) => {
      state.selectedAvatars[payload.msisdn] = payload.iconIndex;
    },
  },
});

export const avatarReducer = avatarSlice.reducer;
export const { setAvatar } = avatarSlice.actions;

/**
 * A number without a choice gets icon 0: with { '500': 3 } stored, '500' gives 3 and '501' gives
 * 0.
 */
export const selectAvatar = (msisdn: string) => (state: StoreState) =>
  state.avatar.selectedAvatars[msisdn] ?? 0;

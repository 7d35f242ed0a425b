/*
 * Carries the email and password of a new account to the steps that follow, with a flag for
 * showing the result view.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

interface RegistrationState {
  showRegisterResultView: boolean;
  /**
   * Email and password are undefined until saved, and so are the results of their selectors.
   */
  email?: string;
  password?: string;
}

declare module './storeState' {
  interface StoreState {
    registration: RegistrationState;
  }
}

const initialState: RegistrationState = { showRegisterResultView: false };

const registrationSlice = createSlice({
  name: 'registration',
  initialState,
  reducers: {
    saveAccountRegisterCredentials: (
      state,
      { payload }: PayloadAction<{ email: string; password: string }>,
    ) => {
      state.email = payload.email;
      state.password = payload.password;
    },
    // Changes the email alone: a password saved earlier stays.
    saveEmail: (state, { payload }: PayloadAction<{ email: string }>) => {
      state.email = payload.email;
    },
    showRegisterResultView: (state, { payload }: PayloadAction<boolean>) => {
      state.showRegisterResultView = payload;
    },
  },
});

export const registrationReducer = registrationSlice.reducer;
/**
 * The forgot-password slice also exports a `saveEmail`; the new name keeps the two apart where
 * both are imported. The action type is unaffected and stays 'registration/saveEmail'.
 */
export const {
  saveAccountRegisterCredentials,
  saveEmail: saveRegistrationEmail,
  showRegisterResultView,
} = registrationSlice.actions;

export const selectAccountRegisterEmail = (state: StoreState) => state.registration.email;
export const selectAccountRegisterPassword = (state: StoreState) => state.registration.password;
export const selectShowRegisterResultView = (state: StoreState) => state.registration.showRegisterResultView;

/*
 * Carries what is entered on the way to a new password, so that later steps can read what earlier
 * ones took. Each action writes one field and leaves the others, so correcting one value loses
 * nothing else. No action here resets the whole.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { CompanyContext } from './authSlice';
import type { StoreState } from './storeState';

interface ForgotPasswordState {
  email: string;
  password: string;
  otpCode: string;
  context: CompanyContext;
  showForgotPasswordView: boolean;
}

declare module './storeState' {
  interface StoreState {
    forgotPassword: ForgotPasswordState;
  }
}

/**
 * Strings start empty instead of undefined, so readers get text before anything is saved.
 */
const initialState: ForgotPasswordState = {
  email: '',
  password: '',
  otpCode: '',
  context: CompanyContext.MRN,
  showForgotPasswordView: false,
};

const forgotPasswordSlice = createSlice({
  name: 'forgot-password',
  initialState,
  reducers: {
    saveEmail: (state, { payload }: PayloadAction<{ email: string }>) => {
      state.email = payload.email;
    },
    savePass: (state, { payload }: PayloadAction<{ password: string }>) => {
      state.password = payload.password;
    },
    saveOtp: (state, { payload }: PayloadAction<{ otpCode: string }>) => {
      state.otpCode = payload.otpCode;
    },
    saveContext: (state, { payload }: PayloadAction<{ context: CompanyContext }>) => {
      state.context = payload.context;
    },
    // Takes the bare boolean, unlike the savers above with their one-field objects, and works both
    // ways: false takes the flag back.
    showForgotPasswordView: (state, { payload }: PayloadAction<boolean>) => {
      state.showForgotPasswordView = payload;
    },
  },
});

export const forgotPasswordReducer = forgotPasswordSlice.reducer;
/**
 * The registration slice has a `saveEmail` too but exports it under another name, so this one can
 * keep the short name in imports.
 */
export const { saveEmail, savePass, saveOtp, saveContext, showForgotPasswordView } =
  forgotPasswordSlice.actions;

export const selectForgotPasswordEmail = (state: StoreState) => state.forgotPassword.email;
export const selectForgotPasswordPass = (state: StoreState) => state.forgotPassword.password;
export const selectForgotPasswordOtp = (state: StoreState) => state.forgotPassword.otpCode;
export const selectForgotPasswordContext = (state: StoreState) => state.forgotPassword.context;
export const selectShowForgotPassword = (state: StoreState) => state.forgotPassword.showForgotPasswordView;

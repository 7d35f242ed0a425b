/*
 * Keeps the contact email and the phone number that are being entered, one field to an action,
 * apart from the emails held for registration and for a forgotten password.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

interface PersonalDataState {
  emailContact: string;
  msisdnNumber: string;
  otpCode: string;
}

declare module './storeState' {
  interface StoreState {
    personalData: PersonalDataState;
  }
}

/**
 * Empty strings mean that nothing was saved yet, so a reader tests for '' and not for undefined.
 */
const initialState: PersonalDataState = { emailContact: '', msisdnNumber: '', otpCode: '' };

const personalDataSlice = createSlice({
  name: 'personal-data',
  initialState,
  reducers: {
    // The payload is an object with one field, and its value is taken as it is: no format is
    // checked here, and '' empties the field.
    saveEmailContact: (state, { payload }: PayloadAction<{ emailContact: string }>) => {
      state.emailContact = payload.emailContact;
    },
    saveMsisdnNumber: (state, { payload }: PayloadAction<{ msisdnNumber: string }>) => {
      state.msisdnNumber = payload.msisdnNumber;
    },
    saveOtp: (state, { payload }: PayloadAction<{ otpCode: string }>) => {
      state.otpCode = payload.otpCode;
    },
  },
});

export const personalDataReducer = personalDataSlice.reducer;
export const { saveEmailContact, saveMsisdnNumber } = personalDataSlice.actions;

export const selectPersonalDataEmailContact = (state: StoreState) => state.personalData.emailContact;
export const selectPersonalDataMsisdnNumber = (state: StoreState) => state.personalData.msisdnNumber;
export const selectPersonalDataOtp = (state: StoreState) => state.personalData.otpCode;

/*
 * Holds what one proof of a number's ownership needs while it runs: the number and its prefix, the
 * secret typed in, where the one-time code goes, and whether a proof is needed at all. Screens
 * fill it piece by piece through the actions and read it back through the selectors. The slice is
 * not among the stored entries, so it lasts only as long as the app runs, and a logout puts it
 * back to its initial state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

/** What the customer proves a number's ownership with. */
export const SsoAuthorizationType = { PESEL: 'PESEL', ZK5: 'ZK5', PUK: 'PUK' } as const;
/**
 * Shares its name with the constant: as a value it gives the members, as a type the union of their
 * texts.
 */
export type SsoAuthorizationType = (typeof SsoAuthorizationType)[keyof typeof SsoAuthorizationType];

export const AuthorizationServiceType = { MSISDN: 'MSISDN', INSTALLMENTS: 'INSTALLMENTS' } as const;
export type AuthorizationServiceType =
  (typeof AuthorizationServiceType)[keyof typeof AuthorizationServiceType];

/**
 * Key and text differ for `BILLING_ACCOUNT`, which stands for 'Billing_Account'. Compare with the
 * constant, not with a text typed by hand.
 */
export const SSoInstallmentsVerifyMethod = {
  INSTALLMENT: 'INSTALLMENT',
  BILLING_ACCOUNT: 'Billing_Account',
} as const;
export type SSoInstallmentsVerifyMethod =
  (typeof SSoInstallmentsVerifyMethod)[keyof typeof SSoInstallmentsVerifyMethod];

/** Where the one-time code goes; the value is masked, as shown. */
export interface SsoContact {
  type: 'sms' | 'email';
  value: string;
  prefix?: string;
}

interface SsoAuthorizationState {
  /** What the customer proves a number with: the PESEL, or a code of the number. It lives in memory alone. */
  secret: string;
  phoneNumber: string;
  phonePrefix: string;
  isAuthorizationNeeded: boolean;
  /**
   * Absent until a contact is saved, so readers must expect undefined.
   */
  contactType?: SsoContact;
}

declare module './storeState' {
  interface StoreState {
    ssoAuthorization: SsoAuthorizationState;
  }
}

const initialState: SsoAuthorizationState = {
  secret: '',
  phoneNumber: '',
  phonePrefix: '',
  isAuthorizationNeeded: false,
};

const ssoAuthorizationSlice = createSlice({
  name: 'sso-authorization',
  initialState,
  reducers: {
    saveSsoContactType: (state, { payload }: PayloadAction<SsoContact>) => {
      state.contactType = payload;
    },
    saveSsoAuthorization: (state, { payload }: PayloadAction<boolean>) => {
      state.isAuthorizationNeeded = payload;
    },
    // Drops everything at once, the secret included. `contactType` goes too, as the initial state
    // has no such key.
    resetSsoAuthorization: () => initialState,
    // Keeps the text as given; neither its form nor its length is checked here.
    saveSsoSecret: (state, { payload }: PayloadAction<string>) => {
      state.secret = payload;
    },
    updatePhoneNumber: (state, { payload }: PayloadAction<string>) => {
      state.phoneNumber = payload;
    },
    updatePhonePrefix: (state, { payload }: PayloadAction<string>) => {
      state.phonePrefix = payload;
    },
  },
});

export const ssoAuthorizationReducer = ssoAuthorizationSlice.reducer;
export const {
  saveSsoContactType,
  saveSsoAuthorization,
  resetSsoAuthorization,
  saveSsoSecret,
  updatePhoneNumber,
  updatePhonePrefix,
} = ssoAuthorizationSlice.actions;

export const selectSsoAuthorizationPhoneNumberState = (state: StoreState) =>
  state.ssoAuthorization.phoneNumber;
export const selectSsoAuthorizationPhonePrefixState = (state: StoreState) =>
  state.ssoAuthorization.phonePrefix;
export const selectIsSsoAuthorizationNeeded = (state: StoreState) =>
  state.ssoAuthorization.isAuthorizationNeeded;
export const selectSsoSecret = (state: StoreState) => state.ssoAuthorization.secret;
export const selectSsoContactType = (state: StoreState) => state.ssoAuthorization.contactType;

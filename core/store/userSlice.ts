/*
 * Keeps who is signed in and what the screens act on: a login string, a flag for the main flow and
 * the current context. The actions write these fields independently of one another, and the
 * selectors expect the reducer under `user`.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

/** What the screens act on. */
export interface UserContext {
  msisdn?: string;
  billAccountCode?: string;
  ownershipModel?: string;
  agreementId?: string;
}

interface UserState {
  isMainFlowNavigator: boolean;
  ssoLogin: string;
  context: UserContext;
}

declare module './storeState' {
  interface StoreState {
    user: UserState;
  }
}

const initialState: UserState = { isMainFlowNavigator: false, ssoLogin: '', context: {} };

const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setUserContext: (state, { payload }: PayloadAction<UserContext>) => {
      // Picking the four fields by name keeps any extra property of the payload out of the store.
      // The context is replaced, not merged: a payload with just `msisdn` leaves the other three
      // undefined, whatever they held before.
      const { msisdn, billAccountCode, ownershipModel, agreementId } = payload;
      state.context = { msisdn, billAccountCode, ownershipModel, agreementId };
    },
    setMainFLowNavigator: (state, { payload }: PayloadAction<boolean>) => {
      state.isMainFlowNavigator = payload;
    },
    setSsoLogin: (state, { payload }: PayloadAction<string>) => {
      state.ssoLogin = payload;
    },
  },
});

export const userReducer = userSlice.reducer;
export const { setUserContext, setMainFLowNavigator, setSsoLogin } = userSlice.actions;

export const selectContext = (state: StoreState) => state.user.context;
export const selectContextMsisdn = (state: StoreState) => state.user.context.msisdn;
export const selectMainFlowNavigator = (state: StoreState) => state.user.isMainFlowNavigator;
export const selectSsoLogin = (state: StoreState) => state.user.ssoLogin;

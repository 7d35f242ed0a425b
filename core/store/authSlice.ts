/*
 * Holds the state of signing in: the token and its expiry, the ways of login in use, the kind of
 * customer and company, and what the login screens remember. Storing a token and marking the
 * customer as logged in are separate actions, and neither causes the other. Switching company or
 * customer kind changes what later actions save and what the selectors return, so those switches
 * must come before the login name is saved. Some selectors combine several fields, so readers
 * should use them rather than the raw state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

export const LoginType = { SSO: 'SSO', AUTOMATIC: 'AUTOMATIC' } as const;
export type LoginType = (typeof LoginType)[keyof typeof LoginType];

export const SSOLoginType = { BIOMETRIC: 'BIOMETRIC', PASSWORD: 'PASSWORD' } as const;
export type SSOLoginType = (typeof SSOLoginType)[keyof typeof SSOLoginType];

/** Whose account it is: the mobile operator's (MRN) or the pay-TV provider's (SV). */
export const CompanyContext = { SV: 'SV', MRN: 'MRN' } as const;
export type CompanyContext = (typeof CompanyContext)[keyof typeof CompanyContext];

export const SSOLoginSubtype = { INDIVIDUAL: 'Individual', BUSINESS: 'Business' } as const;
export type SSOLoginSubtype = (typeof SSOLoginSubtype)[keyof typeof SSOLoginSubtype];

/** The answer of the token endpoint, kept whole; named are the members that the app reads. */
export interface TokenData {
  access_token: string;
  refresh_token?: string;
  /** Seconds; some answers write the number as text. */
  expires_in?: number | string;
  login?: string;
  login_type?: string;
  company_id?: CompanyContext;
  /**
   * Members that the app doesn't name are kept as well, but must be narrowed before use.
   */
  [other: string]: unknown;
}

interface AuthState {
  /** Automatic sign-in is tried until the first account login on this device. */
  loginMode: LoginType;
  /**
   * Set by its own actions; the presence of a token does not change it.
   */
  loggedIn: boolean;
  ssoLoginSubtype: SSOLoginSubtype;
  currentCompanyContext: CompanyContext;
  currentPinOrBiometryContext: CompanyContext;
  /**
   * Can be switched on its own, whereas `loginMode` changes only together with it, in
   * `convertLoginToSSO`.
   */
  currentLoginContext: LoginType;
  showAccountBenefits: boolean;
  showUserTypeSelection: boolean;
  loggedID: string;
  isCreateAccountSSO: boolean;
  /** The next sign-in is to be by form, whatever quicker way is set up. */
  isLoginFormWanted: boolean;
  /**
   * The last two members are absent until a login name is saved, which keeps `selectLastLogin`
   * from finding a match before then.
   */
  loginCredentials: {
    lastLogin: string;
    ssoLoginSubtype?: SSOLoginSubtype;
    companyContext?: CompanyContext;
  };
  ssoLoginType: SSOLoginType;
  tokenData?: TokenData;
  /** Milliseconds since the epoch, as is `sessionStartTime`. */
  tokenExpireDate?: number;
  tempLogin?: string;
  tempPassword?: string;
  sessionStartTime?: number;
}

/**
 * Adds this slice's part to the shared state type by declaration merging, so the selectors below
 * can be typed without importing the store itself.
 */
declare module './storeState' {
  interface StoreState {
    auth: AuthState;
  }
}

const initialState: AuthState = {
  loginMode: LoginType.AUTOMATIC,
  loggedIn: false,
  ssoLoginSubtype: SSOLoginSubtype.INDIVIDUAL,
  currentCompanyContext: CompanyContext.MRN,
  currentPinOrBiometryContext: CompanyContext.MRN,
  currentLoginContext: LoginType.AUTOMATIC,
  showAccountBenefits: true,
  showUserTypeSelection: true,
  loggedID: '',
  isCreateAccountSSO: false,
  isLoginFormWanted: false,
  loginCredentials: { lastLogin: '' },
  ssoLoginType: SSOLoginType.PASSWORD,
};

/**
 * Turns a lifetime into a moment: 3600, or "3600" as text, gives now plus 3,600,000 milliseconds.
 * A missing or unreadable number gives undefined, meaning that the expiry is unknown, not that the
 * token has expired.
 */
function expireDate(expiresIn: TokenData['expires_in']) {
  const seconds = typeof expiresIn === 'string' ? parseInt(expiresIn, 10) : expiresIn;
  return Number.isFinite(seconds) ? Date.now() + Number(seconds) * 1000 : undefined;
}

const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    // One way only: no action in this slice sets `loginMode` back to automatic.
    convertLoginToSSO: (state) => {
      state.loginMode = LoginType.SSO;
      state.currentLoginContext = LoginType.SSO;
    },
    setLastLogin: (state, { payload }: PayloadAction<string>) => {
      // Saves the name with the customer kind and company as they are at this moment. Switching
      // either afterwards leaves the saved pair as it was.
      state.loginCredentials = {
        lastLogin: payload,
        ssoLoginSubtype: state.ssoLoginSubtype,
        companyContext: state.currentCompanyContext,
      };
    },
    switchCurrentLoginContext: (state, { payload }: PayloadAction<LoginType>) => {
      state.currentLoginContext = payload;
    },
    switchCurrentCompanyContext: (state, { payload }: PayloadAction<CompanyContext>) => {
      state.currentCompanyContext = payload;
    },
    switchCurrentPinOrBiometryContext: (state, { payload }: PayloadAction<CompanyContext>) => {
      state.currentPinOrBiometryContext = payload;
    },
    storeToken: (state, { payload }: PayloadAction<TokenData>) => {
      // The new answer replaces the old one whole. Nothing is merged, so a member that it lacks,
      // such as the refresh token, is gone unless the caller puts it in. The expiry is counted
      // from the moment of this action.
      state.tokenData = payload;
      state.tokenExpireDate = expireDate(payload.expires_in);
    },
    updateLoggedID: (state, { payload }: PayloadAction<string>) => {
      state.loggedID = payload;
    },
    logIn: (state) => {
      state.loggedIn = true;
    },
    // Ends the login but keeps what the next one builds on: login mode, company, customer kind and
    // saved login name. The session start time also stays, and has its own action to clear it.
    logout: (state) => {
      state.tokenData = undefined;
      state.tokenExpireDate = undefined;
      state.ssoLoginType = SSOLoginType.PASSWORD;
      state.loggedIn = false;
    },
    setIsCreateAccountSSO: (state, { payload }: PayloadAction<boolean>) => {
      state.isCreateAccountSSO = payload;
    },
    wantLoginForm: (state, { payload }: PayloadAction<boolean>) => {
      // Stays as set until dispatched again; logging out does not reset it.
      state.isLoginFormWanted = payload;
    },
    hideBenefits: (state) => {
      state.showAccountBenefits = false;
    },
    hideFirstLoginWelcome: (state) => {
      state.showUserTypeSelection = false;
    },
    switchSsoLoginSubtype: (state, { payload }: PayloadAction<SSOLoginSubtype>) => {
      state.ssoLoginSubtype = payload;
    },
    setTempCredentials: (state, { payload }: PayloadAction<{ username?: string; password?: string }>) => {
      // Both members are written each time, so one left out of the payload is cleared, and an
      // empty object clears both.
      state.tempLogin = payload.username;
      state.tempPassword = payload.password;
    },
    setSSOLoginType: (state, { payload }: PayloadAction<SSOLoginType>) => {
      // Logging out puts this back to password, so a biometric choice lasts no longer than the
      // login.
      state.ssoLoginType = payload;
    },
    setSessionStartTime: (state, { payload }: PayloadAction<number>) => {
      state.sessionStartTime = payload;
    },
    clearSessionStartTime: (state) => {
      state.sessionStartTime = undefined;
    },
  },
});

export const authReducer = authSlice.reducer;
export const {
  convertLoginToSSO,
  setLastLogin,
  switchCurrentLoginContext,
  switchCurrentCompanyContext,
  switchCurrentPinOrBiometryContext,
  storeToken,
  updateLoggedID,
  logIn,
  logout,
  setIsCreateAccountSSO,
  wantLoginForm,
  hideBenefits,
  hideFirstLoginWelcome,
  switchSsoLoginSubtype,
  setTempCredentials,
  setSSOLoginType,
  setSessionStartTime,
  clearSessionStartTime,
} = authSlice.actions;

export const selectToken = (state: StoreState) => state.auth.tokenData;
export const selectLoginMode = (state: StoreState) => state.auth.loginMode;
export const selectShowAccountBenefits = (state: StoreState) => state.auth.showAccountBenefits;
export const selectShowUserTypeSelection = (state: StoreState) => state.auth.showUserTypeSelection;
export const selectLoggedIn = (state: StoreState) => state.auth.loggedIn;
export const selectCurrentLoginContext = (state: StoreState) => state.auth.currentLoginContext;
/** Only private persons have accounts with the pay-TV provider, whatever they last chose here. */
export const selectCurrentCompanyContext = ({ auth }: StoreState) =>
  auth.ssoLoginSubtype === SSOLoginSubtype.BUSINESS ? CompanyContext.MRN : auth.currentCompanyContext;
/**
 * Goes through the selector above rather than the raw field: a business customer counts as MRN
 * even while SV is stored.
 */
export const selectIsMrnContext = (state: StoreState) =>
  selectCurrentCompanyContext(state) === CompanyContext.MRN;
export const selectCurrentPinOrBiometryContext = (state: StoreState) =>
  state.auth.currentPinOrBiometryContext;
export const selectSsoLoginSubtype = (state: StoreState) => state.auth.ssoLoginSubtype;
export const selectTempLogin = (state: StoreState) => state.auth.tempLogin;
export const selectTempPassword = (state: StoreState) => state.auth.tempPassword;
export const selectSSOLoginType = (state: StoreState) => state.auth.ssoLoginType;
export const selectIsCreateAccountSSO = (state: StoreState) => state.auth.isCreateAccountSSO;
export const selectIsLoginFormWanted = (state: StoreState) => state.auth.isLoginFormWanted;
export const selectSessionStartTime = (state: StoreState) => state.auth.sessionStartTime;

/** The saved login name, offered only to the company and kind of customer that it was saved for. */
export function selectLastLogin({ auth }: StoreState) {
  const { lastLogin, companyContext, ssoLoginSubtype } = auth.loginCredentials;
  // Both sides use the stored company, not the one `selectCurrentCompanyContext` derives, because
  // `setLastLogin` saved the stored one. A name saved for Individual and MRN is withheld after a
  // switch to Business, and offered again after switching back.
  const same = companyContext === auth.currentCompanyContext && ssoLoginSubtype === auth.ssoLoginSubtype;
  return same ? lastLogin : '';
}

import {
  convertLoginToSSO,
  incrementBiometricsFibonacciValue,
  resetAppMovedToBackground,
  saveSsoFormCredentials,
  setLastLogin,
  setSessionStartTime,
  setTempCredentials,
  showRegisterResultView,
  storeToken,
  updateLoggedID,
  type SSOLoginSubtype,
  type TokenData,
} from '@/core/store';

import type { LoginRequest } from './loginTypes';

interface Grant {
  token: TokenData;
  startedAt: number;
  ssoLoginSubtype: SSOLoginSubtype;
}

/** What the store learns when the operator has granted a token. */
export const signedInActions = (
  { login, password, code }: LoginRequest,
  { token, startedAt, ssoLoginSubtype }: Grant,
) => [
  convertLoginToSSO(),
  ...(code ? [showRegisterResultView(true)] : []),
  updateLoggedID(login),
  resetAppMovedToBackground(),
  storeToken(token),
  incrementBiometricsFibonacciValue(),
  setSessionStartTime(startedAt),
  saveSsoFormCredentials({ username: login, password, ssoLoginSubtype }),
  setLastLogin(login),
  // What a refused login had left for the next step has done its work.
  setTempCredentials({}),
];

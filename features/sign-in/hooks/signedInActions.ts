/*
 * Builds the list of store actions that follow a granted token; it dispatches nothing itself, so
 * the caller must send them, in the order given. A request that carried a code gets one action
 * more, which turns on the registration result.
 */
import {
  convertLoginToSSO,
  incrementBiometricsFibonacciValue,
  resetAppMovedToBackground,
  saveSsoFormCredentials,
  setLastLogin,
  setSessionStartTime,
  showRegisterResultView,
  storeToken,
  updateLoggedID,
  type SSOLoginSubtype,
  type TokenData,
} from '@/core/store';

import type { LoginRequest } from './loginTypes';

interface Grant {
  token: TokenData;
  /**
   * Passed in by the caller, so that building the list reads no clock.
   */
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
];

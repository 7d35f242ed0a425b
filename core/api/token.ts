import { getFormattedDate } from '@/core/format';
import { type CompanyContext, selectDeviceId, type TokenData, useAppSelector } from '@/core/store';

import { settings } from '../settings';
import { api } from './client/address';
import { loggingFetch } from './client/loggingFetch';
import type { ApiHeaders } from './client/types';
import { useApiMutation } from './client/useApiMutation';

interface AuthRequestCommons {
  /** The time that was also encrypted with the password. */
  loginDatetime?: string;
  companyContext: CompanyContext;
}

export interface AutomaticAuthRequest extends AuthRequestCommons {
  type: 'automatic';
  code: string;
}

export interface PasswordAuthRequest extends AuthRequestCommons {
  type: 'password';
  username: string;
  /** As `encryptPassword` gives it. */
  password: string;
  grantType?: 'sso' | 'b2b' | '';
  /** How the stored password was unlocked, for a login without typing it. */
  mode?: string;
  /** The code that activates the account. */
  otp_code?: string;
}

export type AuthRequest = AutomaticAuthRequest | PasswordAuthRequest;

const apiHost = () => (settings.apiUrl || (globalThis.location?.origin ?? '')).replace(/^\w+:\/\//, '');

const postForm = (headers: ApiHeaders, fields: Record<string, string>) =>
  loggingFetch(api`/oauth/v1/token`, {
    method: 'POST',
    headers: {
      ...headers,
      Authorization: `Basic ${btoa(`${settings.clientId}:${settings.clientSecret}`)}`,
      'Content-Type': 'application/x-www-form-urlencoded',
    },
    body: new URLSearchParams(fields).toString(),
  });

function credentialsOf(request: AuthRequest): Record<string, string> {
  if (request.type === 'automatic') {
    return { code: request.code, grant_type: 'preauthorization_code' };
  }
  const { username, password, grantType } = request;
  return { username: username.trim(), password, grant_type: grantType || 'sso' };
}

function authenticate(request: AuthRequest, deviceId: string, headers: ApiHeaders) {
  const { otp_code } = request.type === 'password' ? request : {};
  return postForm(
    { ...headers, 'x-login-type': 'mode' in request ? (request.mode ?? '') : request.type },
    {
      ...credentialsOf(request),
      scope: 'offline tarvik',
      login_type: 'password',
      login_datetime: request.loginDatetime ?? getFormattedDate(),
      device_id: deviceId,
      company_id: request.companyContext,
      audience: apiHost(),
      ...(otp_code && { otp_code }),
    },
  );
}

/** Signs a customer in. The caller stores the token. */
export function useAuthMutation() {
  const deviceId = useAppSelector(selectDeviceId);
  return useApiMutation<AuthRequest, TokenData>(
    ['auth'],
    (_context, request, headers) => authenticate(request, deviceId, headers),
    { ensureAuthenticated: false },
  );
}

/** Exchanges a refresh token for a fresh token. */
export function useRefreshTokenMutation() {
  const deviceId = useAppSelector(selectDeviceId);
  return useApiMutation<{ refresh_token: string }, TokenData>(
    ['auth-refresh'],
    (_context, { refresh_token }, headers) =>
      postForm(headers, {
        grant_type: 'refresh_token',
        refresh_token,
        device_id: deviceId,
        audience: apiHost(),
      }),
    { ensureAuthenticated: false },
  );
}

/**
 * What ends a session carries that session's own token: by the time it leaves, the app may hold none, or the next
 * customer's.
 */
export const withToken = (headers: ApiHeaders, { access_token }: TokenData): ApiHeaders => ({
  ...headers,
  Authorization: `Bearer ${access_token}`,
});

/** Tells the operator that the customer signs out. */
export const useLogoutMutation = () =>
  useApiMutation<TokenData>(
    ['logout'],
    (_context, token, headers) =>
      loggingFetch(api`/oauth/v1/logout`, { method: 'DELETE', headers: withToken(headers, token) }),
    { ensureAuthenticated: false },
  );

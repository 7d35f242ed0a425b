/*
 * Turns a login request into one call for a token. The key comes first, then the app update query
 * if its cache is empty, then the encryption; only after these waits are the store and the login
 * machine told. Once the call is out, this code no longer looks at the attempt, so the caller must
 * check it again when the token arrives.
 */
import { useQueryClient } from '@tanstack/react-query';

import { appUpdateKey, useAuthMutation } from '@/core/api';
import { useRsa } from '@/core/crypto';
import { formatMsisdnWithPrefix, getFormattedDate } from '@/core/format';
import {
  selectCurrentCompanyContext,
  selectCurrentPinOrBiometryContext,
  setSsoLogin,
  setSSOLoginType,
  SSOLoginType,
  store,
  useAppDispatch,
} from '@/core/store';
import { useLoginActor } from '@/shell/machines';

import type { LoginRequest } from './loginTypes';
import type { Attempt } from '../useAttempt';

/** Asks the operator for a token. */
export function useTokenRequest() {
  const dispatch = useAppDispatch();
  const cache = useQueryClient();
  const [, send] = useLoginActor();
  const { encryptPassword, getLoginPublicKey, loginPublicKeyQuery } = useRsa();
  const { run: authenticate } = useAuthMutation();

  /** The key that the password is encrypted with; fetched again when there was none. */
  const getKey = async () => {
    const key = getLoginPublicKey ?? (await loginPublicKeyQuery.refetch()).data?.key;
    // This has the type and text of the error that React Native's fetch throws when a request
    // fails, so a missing key reaches the error handling in the same form.
    if (!key) throw new TypeError('Network request failed');
    return key;
  };

  return {
    /** Gives nothing when the customer has turned away before it was sent. */
    requestToken: async ({ login, password, isBusiness, mode, code }: LoginRequest, attempt: Attempt) => {
      const key = await getKey();
      if (!cache.getQueryData(appUpdateKey)) {
        await cache.refetchQueries({ queryKey: appUpdateKey });
      }
      const username = isBusiness ? formatMsisdnWithPrefix(login) : login;
      const loginDatetime = getFormattedDate();
      // The password is encrypted together with loginDatetime, and the same value goes into the
      // request. Calling getFormattedDate a second time could make the two differ.
      const encrypted = await encryptPassword(password, loginDatetime, key);
      if (attempt.isOver) return undefined;

      dispatch(setSsoLogin(username));
      dispatch(setSSOLoginType(mode ? SSOLoginType.BIOMETRIC : SSOLoginType.PASSWORD));
      send('TryLogin');

      // Read only after the waits, so the company context is the one in force when the request
      // leaves. With a mode it comes from the selector for PIN or biometry instead.
      const state = store.getState();
      const token = await authenticate({
        type: 'password',
        ...(mode && { mode }),
        username,
        password: encrypted,
        loginDatetime,
        otp_code: code,
        companyContext: mode ? selectCurrentPinOrBiometryContext(state) : selectCurrentCompanyContext(state),
        grantType: isBusiness ? 'b2b' : 'sso',
      });
      // An answer without an access token rejects like a refusal, which keeps the caller from
      // storing it as a grant.
      if (!token.access_token) throw new Error('The operator has granted nothing');
      return token;
    },
  };
}

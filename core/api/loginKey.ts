import { settings } from '../settings';
import { api } from './client/address';
import { LONG_API_STALE_TIME } from './client/constants';
import { getFrom } from './client/requests';
import { useApiQuery } from './client/useApiQuery';

/** Asks the operator's mobile network who is calling. The code signs the customer in without a password. */
export const useAutomaticLoginQuery = (enabled = false) =>
  useApiQuery<{ code: string }>(
    ['automatic-login'],
    getFrom(() => `${settings.automaticLoginUrl}/oauth/v1/preautorization-code`),
    { ensureAuthenticated: false, enabled, retry: false },
  );

/** The key that passwords are encrypted with, as PEM text. */
export const useLoginPublicKeyQuery = () =>
  useApiQuery<{ key: string }>(
    ['login-public-key'],
    getFrom(() => api`/oauth/v1/login/key`),
    { ensureAuthenticated: false, retry: false, staleTime: LONG_API_STALE_TIME },
  );

/*
 * Wraps a request in layers that add headers and hand it on. Headers travel inwards as an
 * argument, and a layer's own entries are spread last, so they win over those passed in. Only the
 * token layer also looks at what comes back, comparing the session then with the one the request
 * began in.
 */
import type { QueryKey } from '@tanstack/react-query';

import { selectAppBuildNumber, selectAppVersion, selectDeviceId, selectToken, store } from '@/core/store';
import { apiLevel, brand } from '@/platform/deviceInfo';

import { maskAnswer } from './maskSecrets';
import { isUnauthorized, signedOutError } from './readApiError';
import { tellRefusal } from './tokenRefusals';
import type { ApiRequest } from './types';

/** Adds the customer's token. Without one, nothing is sent. An answer that comes after the session has ended is rejected. */
export const ensureAuthenticated =
  <TResult, TVariables>(
    key: QueryKey,
    next: ApiRequest<TResult, TVariables>,
  ): ApiRequest<TResult, TVariables> =>
  async (context, variables, headers) => {
    const token = selectToken(store.getState());
    // eslint-disable-next-line @typescript-eslint/only-throw-error -- callers know this refusal as a text
    if (!token) throw signedOutError(key);
    // Compares the token's text, so a renewed token counts as the end of the session just as
    // signing out does.
    const isOver = () => selectToken(store.getState())?.access_token !== token.access_token;
    try {
      const answer = await next(context, variables, {
        ...headers,
        Authorization: `Bearer ${token.access_token}`,
      });
      // eslint-disable-next-line @typescript-eslint/only-throw-error -- as above
      if (isOver()) throw signedOutError(key);
      return answer;
    } catch (error) {
      // A refusal that comes after the token has changed says nothing about the present one, and
      // is not reported. The signed-out text thrown above lands here too, but isUnauthorized is
      // false for a text.
      if (isUnauthorized(error) && !isOver()) {
        console.warn('Failed query, Unauthorized! : ', error instanceof Error ? error : maskAnswer(error));
        tellRefusal(error, variables);
      }
      throw error;
    }
  };

export const appendAppInfoHeaders =
  <TResult, TVariables>(next: ApiRequest<TResult, TVariables>): ApiRequest<TResult, TVariables> =>
  (context, variables, headers) => {
    // Read at each request and not when the chain is built, so a later change in the store is
    // picked up.
    const state = store.getState();
    return next(context, variables, {
      ...headers,
      'X-App-Version': selectAppVersion(state) ?? '',
      'X-App-Build': selectAppBuildNumber(state) ?? '',
      'User-Agent': `ANDROID/${apiLevel}/${brand}`,
      'Device-Id': selectDeviceId(state),
    });
  };

export const appendCommonHeaders =
  <TResult, TVariables>(next: ApiRequest<TResult, TVariables>): ApiRequest<TResult, TVariables> =>
  (context, variables, headers) =>
    next(context, variables, { ...headers, 'Content-Type': 'application/json' });

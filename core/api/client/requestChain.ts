/*
 * Puts the layers around an endpoint and gives the result the form in which the data cache calls
 * it. Queries pass their context and null variables, mutations the reverse; both start with empty
 * headers.
 */
import type { QueryFunctionContext, QueryKey } from '@tanstack/react-query';

import { wrapForDecoration } from './checkAnswer';
import { appendAppInfoHeaders, appendCommonHeaders, ensureAuthenticated } from './decorators';
import type { ApiEndpointFunction } from './types';

/**
 * Read at each request, so a change here reaches those whose options leave ensureAuthenticated
 * undefined.
 */
export const defaultApiOptions = { ensureAuthenticated: true };

function decorate<TAnswer, TVariables>(
  key: QueryKey,
  endpoint: ApiEndpointFunction<TVariables>,
  options: { ensureAuthenticated?: boolean },
) {
  // The innermost layer runs last on the way out and first on the way back: wrapForDecoration
  // turns a refusal into a rejection, which ensureAuthenticated, outermost, can then catch.
  const request = appendAppInfoHeaders(appendCommonHeaders(wrapForDecoration<TAnswer, TVariables>(endpoint)));
  const needsToken = options.ensureAuthenticated ?? defaultApiOptions.ensureAuthenticated;
  return needsToken ? ensureAuthenticated(key, request) : request;
}

/** What the data cache calls to fetch a query. */
export const enhanceQueryWithDecorators =
  <TAnswer>(key: QueryKey, endpoint: ApiEndpointFunction, options: { ensureAuthenticated?: boolean }) =>
  (context: QueryFunctionContext) =>
    decorate<TAnswer, null>(key, endpoint, options)(context, null, {});

/** What the data cache calls to run a mutation. */
export const enhanceMutationWithDecorators =
  <TVariables, TAnswer>(
    key: QueryKey,
    endpoint: ApiEndpointFunction<TVariables>,
    options: { ensureAuthenticated?: boolean },
  ) =>
  (variables: TVariables) =>
    decorate<TAnswer, TVariables>(key, endpoint, options)(null, variables, {});

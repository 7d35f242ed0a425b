import type { QueryFunctionContext, QueryKey } from '@tanstack/react-query';

import type { ApiErrorCode } from './errorCodes';

export type ApiHeaders = Record<string, string>;

/** The options of a request, in the plain forms that the log can read. */
export interface ApiRequestInit extends RequestInit {
  headers?: ApiHeaders;
  body?: string;
}

/** One step of a request: an endpoint, or a decorator around one. */
export type ApiRequest<TResult, TVariables = null> = (
  context: QueryFunctionContext | null,
  variables: TVariables,
  headers: ApiHeaders,
) => Promise<TResult>;

/** Sends one request with the headers that the chain prepared. */
export type ApiEndpointFunction<TVariables = null> = ApiRequest<Response, TVariables>;

export interface ApiErrorEntry {
  code?: ApiErrorCode;
  status?: number;
  type?: string;
  message?: string;
  details?: Record<string, string>;
  trace_id?: string;
}

/** What the operator answers to a request that it refuses. */
export interface ApiErrorBody {
  status?: number;
  errors?: ApiErrorEntry[];
  trace_id?: string;
}

interface TokenCheck {
  /** Send the customer's token, and refuse the request while there is none. On unless switched off. */
  ensureAuthenticated?: boolean;
}

/** What every kind of query takes. */
export interface ApiCacheOptions extends TokenCheck {
  enabled?: boolean;
  /** In ms, as all times here. */
  staleTime?: number;
  gcTime?: number;
  retry?: boolean | number;
  refetchOnMount?: boolean | 'always';
}

export interface ApiRequestOptions<TAnswer = unknown> extends ApiCacheOptions {
  /** A rule is given the last answer and how many have come. */
  refetchInterval?: number | false | ((answer: TAnswer | undefined, answers: number) => number | false);
  /** Whether something in the answer is still to come through. Once it has, all that hangs on it is out of date. */
  isPending?: (answer: TAnswer) => boolean;
  /** While another key loads, show the answer of the last one. */
  keepPreviousData?: boolean;
  /** Called once for each answer that arrives while the caller is mounted. */
  onSuccess?: (answer: TAnswer) => void;
  onError?: (error: unknown) => void;
}

export interface ApiQueryOptions<TAnswer, TData = TAnswer> extends ApiRequestOptions<TData> {
  select?: (answer: TAnswer) => TData;
}

/** Something that a customer changes: what it is, and how it is sent. `useSubmission` sends it. */
export interface Change<TVariables = void, TAnswer = unknown> {
  /** Names what is changed and whose it is. The same key with the same variables is the same change. */
  key: QueryKey;
  run: (variables: TVariables) => Promise<TAnswer>;
}

export interface ApiMutationOptions<TVariables = void> extends TokenCheck {
  /** The beginnings of the keys of what the app shows of it. They are asked for again however the change ends. */
  makesStale?: readonly QueryKey[] | ((variables: TVariables) => readonly QueryKey[]);
}

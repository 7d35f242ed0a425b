import { loggingFetch } from './loggingFetch';
import type { ApiEndpointFunction } from './types';

/** A plain GET. The address is built when the request starts, so that "now" in it is now. */
export const getFrom =
  (address: () => string): ApiEndpointFunction =>
  async (_context, _variables, headers) =>
    loggingFetch(address(), { headers });

type Method = 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** Sends the variables as JSON, or what `body` makes of them. */
export const sendTo =
  <TVariables>(
    method: Method,
    address: (variables: TVariables) => string,
    body: (variables: TVariables) => unknown = (variables) => variables,
  ): ApiEndpointFunction<TVariables> =>
  async (_context, variables, headers) =>
    loggingFetch(address(variables), { method, headers, body: JSON.stringify(body(variables)) });

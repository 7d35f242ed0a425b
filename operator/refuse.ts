/*
 * Builds the error answer in one shape and throws it, so a handler can refuse from any depth, even
 * in the middle of an expression.
 */
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

interface Details {
  type?: string;
  message?: string;
  details?: Record<string, unknown>;
}

export const errorBody = (status: number, code?: string, { type, message, details }: Details = {}) => {
  // The same id stands in the body and in its error. Without a code the list of errors is empty,
  // but the status and the id remain.
  const trace_id = crypto.randomUUID();
  return { status, trace_id, errors: code ? [{ code, status, type, message, details, trace_id }] : [] };
};

/** Ends the request with the error body that the app reads. */
export function refuse(status: ContentfulStatusCode, code?: string, details?: Details): never {
  throw new HTTPException(status, { res: Response.json(errorBody(status, code, details), { status }) });
}

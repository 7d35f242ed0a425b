import type { ApiErrorBody, ApiErrorEntry } from './types';

export const ApiErrorKind = {
  /** The operator answered and refused. Status and code say why. */
  REFUSED: 'REFUSED',
  /** Nothing was sent: the request needs a token and none is held. */
  SIGNED_OUT: 'SIGNED_OUT',
  /** The operator was not reached. */
  NO_CONNECTION: 'NO_CONNECTION',
  /** Something else went wrong, such as an answer that cannot be read. */
  FAULT: 'FAULT',
} as const;
export type ApiErrorKind = (typeof ApiErrorKind)[keyof typeof ApiErrorKind];

export interface ApiError {
  kind: ApiErrorKind;
  /** The HTTP status, as the operator writes it into the body. */
  status?: number;
  /** Code, type and details of the first entry, which is the one that screens go by. */
  code?: string;
  type?: string;
  details?: Record<string, string>;
  errors: ApiErrorEntry[];
  traceId?: string;
}

const SIGNED_OUT = 'User is not logged in for query key: ';

/** What a request that needs a token rejects with while there is none. */
export const signedOutError = (key: readonly unknown[]) => SIGNED_OUT + key.join();

const isBody = (error: unknown): error is ApiErrorBody =>
  typeof error === 'object' && error !== null && !(error instanceof Error);

/** Reads whatever a request was rejected with. */
export function readApiError(error: unknown): ApiError {
  if (isBody(error)) {
    const errors = Array.isArray(error.errors) ? error.errors : [];
    const { code, type, details } = errors[0] ?? {};
    return {
      kind: ApiErrorKind.REFUSED,
      status: error.status,
      code,
      type,
      details,
      errors,
      traceId: error.trace_id,
    };
  }
  return { kind: kindOf(error), errors: [] };
}

function kindOf(error: unknown): ApiErrorKind {
  if (typeof error === 'string') {
    return error.startsWith(SIGNED_OUT) ? ApiErrorKind.SIGNED_OUT : ApiErrorKind.REFUSED;
  }
  const isLost = error instanceof Error && error.message.includes('Network request failed');
  return isLost ? ApiErrorKind.NO_CONNECTION : ApiErrorKind.FAULT;
}

/** The token was refused. */
export function isUnauthorized(error: unknown) {
  if (typeof error !== 'object' || error === null) return false;
  const { status, message } = error as { status?: unknown; message?: unknown };
  return status === 401 || (typeof message === 'string' && message.includes('JWT is invalid'));
}

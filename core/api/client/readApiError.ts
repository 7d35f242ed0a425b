import type { ApiErrorCode } from './errorCodes';
import type { ApiErrorBody, ApiErrorEntry } from './types';

export const ApiErrorKind = {
  /** The operator itself answered and refused. Status and code say why. Only this says that nothing was done. */
  REFUSED: 'REFUSED',
  /** Nothing was sent: the request needs a token and none is held. */
  SIGNED_OUT: 'SIGNED_OUT',
  /** The operator was not reached. */
  NO_CONNECTION: 'NO_CONNECTION',
  /** Something else went wrong, such as an answer that cannot be read, or that a gateway gave in place of the operator. */
  FAULT: 'FAULT',
} as const;
export type ApiErrorKind = (typeof ApiErrorKind)[keyof typeof ApiErrorKind];

export interface ApiError {
  kind: ApiErrorKind;
  /** The HTTP status, as the operator writes it into the body. */
  status?: number;
  /** Code, type and details of the first entry, which is the one that screens go by. */
  code?: ApiErrorCode;
  type?: string;
  details?: Record<string, string>;
  errors: ApiErrorEntry[];
  traceId?: string;
}

const SIGNED_OUT = 'User is not logged in for query key: ';

/** What a request that needs a token rejects with while there is none. */
export const signedOutError = (key: readonly unknown[]) => SIGNED_OUT + key.join();

/** What gateways answer in the operator's place. */
const gatewayStatuses: unknown[] = [502, 503, 504];

/** Whether it has the form of the operator's errors. Gateways and proxies answer with a web page or a form of their own. */
function isOfOperator(error: unknown): error is ApiErrorBody {
  if (typeof error !== 'object' || error === null || error instanceof Error) return false;
  const { status, errors } = error as { status?: unknown; errors?: unknown };
  return Array.isArray(errors) || (typeof status === 'number' && !gatewayStatuses.includes(status));
}

/** Reads whatever a request was rejected with. */
export function readApiError(error: unknown): ApiError {
  if (isOfOperator(error)) {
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
  if (typeof error === 'string' && error.startsWith(SIGNED_OUT)) return ApiErrorKind.SIGNED_OUT;
  const isLost = error instanceof Error && error.message.includes('Network request failed');
  return isLost ? ApiErrorKind.NO_CONNECTION : ApiErrorKind.FAULT;
}

/** Whether the operator may have done what was asked all the same: its own word is missing. */
export function isOutcomeUnknown(error: unknown) {
  const { kind } = readApiError(error);
  return kind === ApiErrorKind.NO_CONNECTION || kind === ApiErrorKind.FAULT;
}

/** For a step before the order itself. Where it got no answer, it is known all the same that nothing was ordered. */
export function failBeforeOrder(error: unknown): never {
  const nothingDone: ApiErrorBody = { errors: [] };

  throw isOutcomeUnknown(error) ? nothingDone : error;
}

/** The token was refused. */
export function isUnauthorized(error: unknown) {
  if (typeof error !== 'object' || error === null) return false;
  const { status, message } = error as { status?: unknown; message?: unknown };
  return status === 401 || (typeof message === 'string' && message.includes('JWT is invalid'));
}

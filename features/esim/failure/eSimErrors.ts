import { readApiError, type ApiErrorBody, type ApiErrorCode } from '@/core/api';
import { ErrorIcon, FailureIcon } from '@/ui-kit';

/** What stops an exchange: where its texts stand, its sign, and the way out that the customer is offered. */
const unknown = { texts: 'UNKNOWN_ERROR', Icon: ErrorIcon, wayOut: 'back' } as const;
const expired = { texts: 'CUSTOMER_ACCOUNT_EXPIRED', Icon: ErrorIcon, wayOut: 'topUp' } as const;
const unpaid = { texts: 'SUBSCRIBER_INACTIVE', Icon: ErrorIcon, wayOut: 'payments' } as const;

const eSimErrors = {
  subscriber_blocked: unpaid,
  subscriber_inactive: unpaid,
  customer_account_expired: expired,
  customer_account_type_not_supported: {
    texts: 'CUSTOMER_ACCOUNT_TYPE_NOT_SUPPORTED',
    Icon: FailureIcon,
    wayOut: 'salesPoints',
  },
  customer_account_zero_credit: { texts: 'CUSTOMER_ACCOUNT_ZERO_CREDIT', Icon: ErrorIcon, wayOut: 'topUp' },
  invalid_password_type: unknown,
  customer_account_restricted: expired,
  customer_personal_id_missing: {
    texts: 'CUSTOMER_PERSONAL_ID_MISSING',
    Icon: FailureIcon,
    wayOut: 'salesPoints',
  },
  invalid_business_client_password_type: {
    texts: 'INVALID_BUSINESS_CLIENT_PASSWORD_TYPE',
    Icon: FailureIcon,
    wayOut: 'signIn',
  },
  invalid_personal_client_password_type: {
    texts: 'INVALID_PERSONAL_CLIENT_PASSWORD_TYPE',
    Icon: FailureIcon,
    wayOut: 'signIn',
  },
  sim_card_validation_failed: unknown,
  customer_personal_id_restricted: {
    texts: 'CUSTOMER_PERSONAL_ID_RESTRICTED',
    Icon: ErrorIcon,
    wayOut: 'home',
  },
  no_internet_connection: { texts: 'NO_INTERNET_CONNECTION', Icon: FailureIcon, wayOut: 'backOnWifi' },
  sim_exchange_problem: { texts: 'SIM_EXCHANGE_PROBLEM', Icon: ErrorIcon, wayOut: 'exchangeAgain' },
  unknown_error: unknown,
  forbidden: { texts: 'FORBIDDEN', Icon: FailureIcon, wayOut: 'signIn' },
} as const satisfies Partial<Record<ApiErrorCode | 'unknown_error' | 'forbidden', object>>;

type ESimErrorCode = keyof typeof eSimErrors;

const isESimErrorCode = (code: string): code is ESimErrorCode => Object.hasOwn(eSimErrors, code);

/** A code of the exchange says more than the status that it came with. */
export function findESimError(error?: ApiErrorBody) {
  const { code = '', status } = readApiError(error);
  if (isESimErrorCode(code)) return eSimErrors[code];
  return status === 403 ? eSimErrors.forbidden : unknown;
}

/** A failure that the app has found itself, in the form of the operator's. */
export const buildErrorResponse = (
  code: 'no_internet_connection' | 'sim_exchange_problem',
): ApiErrorBody => ({ errors: [{ code }] });

/** A refusal as it is handed to the error screen. What was no answer has nothing to tell there. */
export function refusalOf(error: unknown): ApiErrorBody {
  const { status, errors } = readApiError(error);
  return { status, errors };
}

import { readApiError, type ApiErrorCode } from '@/core/api';
import type { AlertCode } from '@/shell/alerts';

/** What follows from a refused token request. */
export interface Refusal {
  /** Tells the login machine where to go on. It may not know every code. */
  event?: string;
  alert?: AlertCode;
  /** Said under the field instead of in an alert. */
  message?: 'Error.Incorrect' | 'Error.TooManyAttempts' | 'SSOAlert:Alert.code_expired.Title';
  /** For which later step the credentials are kept in memory. */
  keepsFor?: 'ACTIVATION' | 'NEW_SECRET';
  isWrongSecret?: boolean;
}

/** What a business customer must do before the operator signs them in. */
const businessDemands: Partial<Record<ApiErrorCode, Refusal>> = {
  password_locked: { keepsFor: 'NEW_SECRET' },
  password_change_required: { keepsFor: 'NEW_SECRET' },
  password_set_required: { keepsFor: 'NEW_SECRET' },
  otp_verification_needed: { keepsFor: 'NEW_SECRET' },
  zk5_expired: { keepsFor: 'NEW_SECRET' },
  zk5_blocked: {},
};

const told = (code: AlertCode): Refusal => ({ event: code, alert: code });
const failed = told('default_error');

function readForbidden(code: ApiErrorCode | undefined, isBusiness: boolean): Refusal {
  if (!code) return { event: 'other_error', alert: 'default_error' };
  if (code === 'otp_invalid') return { message: 'Error.Incorrect' };
  if (code === 'otp_expired') return { message: 'SSOAlert:Alert.code_expired.Title' };
  if (code === 'otp_blocked') return { message: 'Error.TooManyAttempts' };
  if (code === 'account_without_prepaid_subscriptions') return { event: code };
  if (code === 'account_inactive') {
    // The code that activates an account goes to its e-mail address, which a business does not sign in with.
    return isBusiness ? told('access_denied') : { event: code, keepsFor: 'ACTIVATION' };
  }

  const demand = businessDemands[code];
  if (!demand) return told(code);
  // The screens behind these codes serve businesses alone: for others they would be a dead end.
  return isBusiness ? { ...demand, event: code } : { event: 'other_error', alert: code };
}

export function readRefusal(error: unknown, isBusiness: boolean): Refusal {
  const { status, code } = readApiError(error);
  if (status === 401) {
    return { ...told(isBusiness ? 'invalid_client' : 'credentials_incorrect'), isWrongSecret: true };
  }
  if (status === 403) return readForbidden(code, isBusiness);
  if (status === 400 && code === 'invalid_code') return told(code);
  if (status === 429 && code === 'too_many_requests') return told('too_many_requests_login');
  return failed;
}

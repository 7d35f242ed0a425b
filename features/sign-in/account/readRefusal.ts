import { readApiError, type ApiErrorCode } from '@/core/api';
import type { AlertCode } from '@/shell/alerts';

import type { LoginOutcome } from '../machines/loginSetup';

/** What follows from a refused token request. */
export interface Refusal {
  /** Tells the login machine where to go on. It does not know every code. */
  event?: LoginOutcome;
  alert?: AlertCode;
  /** Said under the field instead of in an alert. */
  message?: 'Error.Incorrect' | 'Error.TooManyAttempts' | 'SSOAlert:Alert.code_expired.Title';
  /** For which later step the credentials are kept in memory. */
  keepsFor?: 'ACTIVATION' | 'NEW_SECRET';
  isWrongSecret?: boolean;
}

const told = (code: AlertCode & LoginOutcome): Refusal => ({ event: code, alert: code });
const failed = told('default_error');

function readForbidden(code: ApiErrorCode | undefined, isBusiness: boolean): Refusal {
  switch (code) {
    case undefined:
      return { event: 'other_error', alert: 'default_error' };
    case 'otp_invalid':
      return { message: 'Error.Incorrect' };
    case 'otp_expired':
      return { message: 'SSOAlert:Alert.code_expired.Title' };
    case 'otp_blocked':
      return { message: 'Error.TooManyAttempts' };
    case 'account_without_prepaid_subscriptions':
      return { event: code };
    case 'account_inactive':
      // The code that activates an account goes to its e-mail address, which a business does not sign in with.
      return isBusiness ? told('access_denied') : { event: code, keepsFor: 'ACTIVATION' };
    // What a business customer must do before the operator signs them in. For others the screens behind it would be a
    // dead end.
    case 'zk5_blocked':
      return isBusiness ? { event: code } : { event: 'other_error', alert: code };
    case 'password_locked':
    case 'password_change_required':
    case 'password_set_required':
    case 'otp_verification_needed':
    case 'zk5_expired':
      return isBusiness ? { event: code, keepsFor: 'NEW_SECRET' } : { event: 'other_error', alert: code };
    case 'access_denied':
    case 'account_locked':
    case 'credentials_incorrect':
    case 'invalid_client':
    case 'too_many_requests':
      return told(code);
    default:
      return { alert: code };
  }
}

export function readRefusal(error: unknown, isBusiness: boolean): Refusal {
  const { status, code } = readApiError(error);
  if (status === 401) {
    return { ...told(isBusiness ? 'invalid_client' : 'credentials_incorrect'), isWrongSecret: true };
  }
  if (status === 403) return readForbidden(code, isBusiness);
  if (status === 400 && code === 'invalid_code') return { alert: code };
  if (status === 429 && code === 'too_many_requests') return told('too_many_requests_login');
  return failed;
}

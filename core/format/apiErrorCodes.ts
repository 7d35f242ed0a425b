// The codes of the first error in an answer, by which screens branch. Some are keys of alert texts as well.
export const ZK5_BLOCKED = 'zk5_blocked';
export const ZK5_RESTORE_PASSWORD_NOT_ALLOWED = 'zk5_restore_password_not_allowed';
export const ZK5_NOT_CHANGED = 'zk5_not_changed';
export const NO_BILLING_ACCOUNT = 'no_billing_account';
export const NOT_PERSONAL_ACCOUNT = 'not_personal_account';
export const NO_PERSONAL_ID_ASSIGNED = 'no_personal_id_assigned_to_bill_account_use_zk4_authorization';
export const PERSONAL_ID_ASSIGNED_TO_SSO_ACCOUNT = 'personal_id_assigned_to_sso_account';
export const CUSTOMER_ACCOUNT_INACTIVE = 'customer_account_inactive';
export const CUSTOMER_ACCOUNT_UNREGISTERED = 'customer_account_unregistered';
export const CLIENT_LOCKED = 'client_locked';
export const TOO_MANY_REQUESTS = 'too_many_requests';
/** Never received: names the alert that sign-in shows after too many attempts. */
export const TOO_MANY_REQUESTS_LOGIN = 'too_many_requests_login';
export const OTP_EXPIRED = 'otp_expired';
export const OTP_BLOCKED = 'otp_blocked';
export const OTP_VERIFICATION_NEEDED = 'otp_verification_needed';
export const OTP_INVALID = 'otp_invalid';
export const INVALID_CODE = 'invalid_code';
export const NUMBER_CONNECTED_WITH_ANOTHER_ACCOUNT = 'number_connected_with_another_account';
export const ACCESS_DENIED = 'access_denied';

export const isClientError = (status?: number) => status !== undefined && status >= 400 && status < 500;

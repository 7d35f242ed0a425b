/** Contact kinds of a one-time code. */
export const MSISDN = 'MSISDN';
export const MAIL = 'MAIL';
/** The longest e-mail address that the trusted-device contact form takes. */
export const MAIL_LENGTH = 30;

export const NUMBER_CONNECTED_WITH_ANOTHER_ACCOUNT = 'number_connected_with_another_account';

/** Error codes of the API. */
export const OTP_BLOCKED = 'otp_blocked';
export const OTP_VERIFICATION_NEEDED = 'otp_verification_needed';
export const OTP_INVALID = 'otp_invalid';
export const INVALID_CODE = 'invalid_code';

/** Kinds of result screens; they are part of the keys of their titles. */
export const SUCCESS = 'SUCCESS';
export const ERROR = 'ERROR';
export const UNSUCCESS = 'UNSUCCESS';

/** Contact kinds of a one-time code. */
export const MSISDN = 'MSISDN';
export const MAIL = 'MAIL';
/** The longest e-mail address that the trusted-device contact form takes. */
export const MAIL_LENGTH = 30;

/** Kinds of result screens; they are part of the keys of their titles. */
export const SUCCESS = 'SUCCESS';
export const ERROR = 'ERROR';
export const UNSUCCESS = 'UNSUCCESS';

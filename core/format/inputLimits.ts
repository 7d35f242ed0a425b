/**
 * Holds the lengths, the keyboard type and the error keys that input fields share. PHONE_LENGTH
 * also decides in cleanTypedMsisdn when a country code may go, but the patterns in isMsisdnValid
 * and validatePesel carry their own 9 and 11 and must be changed along with these.
 */
export const PHONE_LENGTH = 9;
export const PESEL_LENGTH = 11;
export const PUK_LENGTH = 30;
/**
 * This length and the two installment limits below are also spelled out in the messages of
 * AddSSOInstallmentsView, as 8 and 10–20, so a change here needs new texts there.
 */
export const BILLING_ACCOUNT_LENGTH = 8;
export const INSTALLMENT_MIN_LENGTH = 10;
export const INSTALLMENT_MAX_LENGTH = 20;
export const SIM_CARD_NUMBER_LENGTH = 13;

export const SSO_KEYBOARD_TYPE = 'numeric';

/** Keys of a form's error record. */
export const SSO_VALIDATOR_PHONE = 'phone';
/**
 * The same string must key the error in the record and its lookup; isEmptyObject counts any key
 * left in the record as an error.
 */
export const SSO_VALIDATOR_CODE = 'code';

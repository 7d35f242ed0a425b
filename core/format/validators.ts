import { isMsisdnValid } from './msisdn';

// Forms collect what is wrong: these answer true for an INVALID input.
export const validatePhoneNumber = (text: string) => !isMsisdnValid(text);
export const validatePesel = (text: string) => !/^[0-9]{11}$/.test(text.trim());
export const validatePassword = (text: string) => !/^[A-Za-z0-9#?!@$%^&*]{1,30}$/.test(text.trim());

export const isEmpty = (text?: string | null) => !text?.trim();

/** Does not trim: a text of blanks counts as filled. */
export const isNotEmpty = (text?: string | null): text is string => !!text;

/** A form whose error record is empty is valid. */
export const isEmptyObject = (record: object) => Object.keys(record).length === 0;

import { PHONE_LENGTH } from './inputLimits';

/**
 * The national number, without the characters that do not count. Landlines of one area begin with 48, like the country
 * code: nine digits are a whole number.
 */
function getNational(number: string, others: RegExp) {
  const digits = number.replace(others, '');
  return digits.length === 9 && !number.startsWith('+') ? digits : digits.replace(/^48/, '');
}

/** Groups of three with a blank between them. */
const group = (text: string) => text.match(/.{1,3}/g)?.join(' ') ?? '';

/** The nine national digits. */
export const cleanUpMsisdn = (number?: string | null) => getNational(number ?? '', /[^0-9]/g);

export const formatMsisdn = (number?: string | null) => group(cleanUpMsisdn(number));

export const formatMaskedMsisdn = (number?: string | null) => group(getNational(number ?? '', /[^0-9*]/g));

/**
 * What is typed or pasted as a number, without its blanks. The country code goes where it leaves a whole number; a digit
 * too many stays, to be seen. Hidden digits stay, too.
 */
export function cleanTypedMsisdn(typed: string) {
  const digits = typed.replace(/[^0-9*]/g, '');
  const national = digits.replace(/^(00)?48/, '');
  return national.length === PHONE_LENGTH ? national : digits;
}

/** The form with the country code: "48" and nine digits. */
export function formatMsisdnWithPrefix(number: string) {
  if (number === '') return '';
  const text = number.replace(/\s/g, '');
  if (number.startsWith('+48')) return text.slice(1);
  return number.startsWith('48') && !isMsisdnValid(text) ? text : `48${text}`;
}

/** The form that request paths carry. */
export function formatApiMsisdn(number: string) {
  return `48${cleanUpMsisdn(number)}`;
}

/** True for nine digits. The validators of forms answer the other way round. */
export const isMsisdnValid = (text: string) => /^[0-9]{9}$/.test(text.trim());

/** Hides all but the last three digits. */
export function maskMsisdn(prefix: string, number: string) {
  if (number.trim() === '') return number;
  const masked = number.slice(0, -3).replace(/[0-9]/g, '*') + number.slice(6, 9);
  return prefix + masked.replace(/.{3}/g, '$& ');
}

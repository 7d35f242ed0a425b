import { formatMaskedMsisdn, formatMsisdnWithPrefix } from '@/core/format';
import { TrustedDeviceContactType, type TrustedDeviceInfo } from '@/core/store';

import type { ContactRequest } from './api';

/** The nine digits or stars of a number, as a field beside the country code shows them. */
export const toNationalNumber = (msisdn: string) => formatMaskedMsisdn(msisdn).replaceAll(' ', '');

/** Whether a number may be the one that the operator shows with stars. */
export function isMaskOf(mask = '', msisdn: string) {
  const [shown, number] = [toNationalNumber(mask), toNationalNumber(msisdn)];
  return (
    shown.length === number.length && [...shown].every((sign, at) => sign === '*' || sign === number[at])
  );
}

/** Names one of the two to the operator, and leaves the other empty. */
export const toContactRequest = (
  contactType: TrustedDeviceContactType,
  { msisdn = '', email = '' }: TrustedDeviceInfo['contactData'],
): ContactRequest => {
  const isMail = contactType === TrustedDeviceContactType.MAIL;
  return { msisdn: isMail ? '' : formatMsisdnWithPrefix(msisdn), email: isMail ? email : '' };
};

/*
 * Holds the contact form that the first screens share: the typed number, its error, the blocked
 * flag and the request built from them. Initial values come from the stored contact, with the
 * sign-in data as a fallback. Typing changes local state only; keepContact writes to the store,
 * where the later screens read the contact. A screen calls validate before its request and hands a
 * failure of that request to onErrorAvailability.
 */
import { useState } from 'react';

import { readApiError, type ApiErrorCode } from '@/core/api';
import { isEmpty, validatePhoneNumber } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import {
  saveTrustedDeviceInfo,
  selectSsoAuthorizationPhoneNumberState,
  selectSsoLogin,
  selectTrustedDeviceInfo,
  TrustedDeviceContactType,
  useAppDispatch,
  useAppSelector,
  type TrustedDeviceInfo,
} from '@/core/store';
import { useAlert } from '@/shell/alerts';

import { toContactRequest, toNationalNumber } from './contacts';

/**
 * A missing code counts as not locked out, so the result of readApiError can be passed straight
 * in.
 */
export const isLockedOut = (code?: ApiErrorCode) => code === 'client_locked' || code === 'too_many_requests';

/** The contact that is to receive codes, as the first screen of each case shows it. */
export function useCommonTrustedDevice() {
  const { t } = useTranslation('TrustedDeviceAuthorizationView');
  const dispatch = useAppDispatch();
  const { showAlert } = useAlert();
  const known = useAppSelector(selectTrustedDeviceInfo);
  const { contactType, contactData } = known;
  const numberToAuthorize = useAppSelector(selectSsoAuthorizationPhoneNumberState);
  const login = useAppSelector(selectSsoLogin);

  // The number on record comes first, and an empty one gives way to the sign-in number as a
  // missing one does.
  const initialPhoneNumber = toNationalNumber(contactData.msisdn || numberToAuthorize);
  // The initial value counts on the first render only; a contact saved later changes
  // initialPhoneNumber but leaves the typed number alone.
  const [phoneNumber, setPhoneNumber] = useState(initialPhoneNumber);
  const [phoneError, setPhoneError] = useState<string>();
  const [accountBlocked, setAccountBlocked] = useState(false);
  const email = contactData.email || login;

  return {
    contactType,
    initialPhoneNumber,
    phoneNumber,
    email,
    phoneError,
    accountBlocked,
    emailAllowed: Boolean(known.emailAllowed) && !isEmpty(login),
    contactRequest: toContactRequest(contactType, { msisdn: phoneNumber, email }),

    onPhoneNumberChange: (text: string) => {
      setPhoneNumber(text);
      // The old error belongs to the old text; a new one appears only with the next validate.
      setPhoneError(undefined);
    },
    resetAccountBlocked: () => setAccountBlocked(false),
    /** Says what is wrong with a number. An e-mail address is the operator's own, and right. */
    validate: () => {
      // A truthy answer from validatePhoneNumber means a wrong number. With MAIL as the type the
      // number is not looked at.
      const isWrong = contactType === TrustedDeviceContactType.MSISDN && validatePhoneNumber(phoneNumber);
      setPhoneError(isWrong ? t('Error.PhoneNumber') : undefined);
      return !isWrong;
    },
    /** Hands the contact to the screens that follow. */
    keepContact: (changes: TrustedDeviceInfo['contactData'], type = contactType) =>
      dispatch(
        saveTrustedDeviceInfo({ ...known, contactData: { ...contactData, ...changes }, contactType: type }),
      ),
    /** The contact cannot be used now. */
    onErrorAvailability: (error: unknown) => {
      const { code } = readApiError(error);
      // Both lockout codes share one alert, so too_many_requests is shown as client_locked. Codes
      // without a text of their own here pass undefined.
      showAlert(isLockedOut(code) ? 'client_locked' : code === 'otp_blocked' ? 'otp_blocked' : undefined);
      // Also clears the flag when a later failure has another cause.
      setAccountBlocked(code === 'otp_blocked');
    },
  };
}

import type { TextInputProps } from 'react-native';

type AutoComplete = TextInputProps['autoComplete'];

// Both platforms know the browser's words; the phone's older ones mean nothing in a browser.
const browserWords: Partial<Record<NonNullable<AutoComplete>, AutoComplete>> = {
  password: 'current-password',
  'password-new': 'new-password',
  'sms-otp': 'one-time-code',
};

const byContent: Partial<Record<NonNullable<TextInputProps['textContentType']>, AutoComplete>> = {
  username: 'username',
  password: 'current-password',
  newPassword: 'new-password',
  oneTimeCode: 'one-time-code',
  emailAddress: 'email',
  telephoneNumber: 'tel',
  postalCode: 'postal-code',
  givenName: 'given-name',
  familyName: 'family-name',
};

/** The word by which password managers and code readers find a field. */
export function getAutoComplete({
  autoComplete,
  textContentType,
}: Pick<TextInputProps, 'autoComplete' | 'textContentType'>): AutoComplete {
  if (autoComplete) return browserWords[autoComplete] ?? autoComplete;
  return textContentType && byContent[textContentType];
}

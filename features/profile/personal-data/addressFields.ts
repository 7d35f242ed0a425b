/*
 * Decides which address fields an account has, checks one value at a time and writes a whole
 * address as lines. Both the form and the lines take their shape from addressFormOf, so a new
 * account type needs a change only there.
 */
import type { ClientAccount } from '@/core/api';
import { CommonRegexps } from '@/shell/forms';

import type { CorrespondenceAddress } from './api';
import type { SuggestionKind } from './addressSuggestions';

interface AddressField {
  name: keyof CorrespondenceAddress;
  maxLength: number;
  isOptional?: boolean;
  /**
   * A field without a kind, such as streetNumber, gets an empty list of suggestions.
   */
  suggests?: SuggestionKind;
}

const place: AddressField[] = [
  { name: 'postalCode', maxLength: 30, suggests: 'postal-code' },
  { name: 'city', maxLength: 24, suggests: 'city' },
];
const shapes: Record<'detailed' | 'aggregated', AddressField[]> = {
  detailed: [
    ...place,
    { name: 'streetName', maxLength: 30, isOptional: true, suggests: 'street' },
    { name: 'streetNumber', maxLength: 30 },
    { name: 'localNumber', maxLength: 30, isOptional: true },
  ],
  aggregated: [...place, { name: 'street', maxLength: 30, suggests: 'street' }],
};

/** Some accounts keep street and house apart, others in one line. */
export function addressFormOf(account?: ClientAccount) {
  // A missing account and any type not named here fall to 'aggregated'.
  const type = account?.type === 'Prepaid' || account?.type === 'Mix' ? 'detailed' : 'aggregated';
  return { type, fields: shapes[type] } as const;
}

/** What is wrong with a value, as the key of its message. */
export function addressProblem({ name, isOptional }: AddressField, value = '') {
  // Blanks alone count as empty. An optional field may be empty, and a filled one other than the
  // postal code has no further rule here.
  if (!value.trim()) return isOptional ? undefined : 'Validation.Required';
  if (name === 'postalCode' && !CommonRegexps.POST_CODE_REGEXP.test(value.trim()))
    return 'Validation.PostalCodeInvalidFormat';
  return undefined;
}

/** The address as it is written on a letter, in lines. */
export function addressLines(account: ClientAccount, address: CorrespondenceAddress) {
  const { street = '', streetName = '', streetNumber = '', localNumber = '', postalCode, city } = address;
  // Empty parts drop out together with their separator: '12' and '3' give '12/3', '12' alone gives
  // '12'.
  const house = [streetNumber, localNumber].filter(Boolean).join('/');
  const detailed = [streetName, house].filter(Boolean).join(' ');
  const isDetailed = addressFormOf(account).type === 'detailed';
  // The account's own shape comes first and the other one fills in when it is empty. A detailed
  // account with Lipowa, 12 and 3 reads 'Lipowa 12/3'. Empty lines are dropped at the end, so an
  // empty address gives an empty list.
  const inStreet = isDetailed ? detailed || street : street || detailed;
  return [inStreet, [postalCode, city].filter(Boolean).join(' ')].filter(Boolean);
}

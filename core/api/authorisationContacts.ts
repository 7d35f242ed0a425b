import { formatApiMsisdn } from '@/core/format';

import { accountAddress, agreementAddress } from './authorisationAddresses';
import { api } from './client/address';
import { getFrom, sendTo } from './client/requests';
import { useApiMutation } from './client/useApiMutation';
import type { OtpContactType, SsoVerification } from './numberAuthorisation';

/** What is to be proved, and its kind. */
export interface SsoContactDataType {
  value: string;
  type: 'msisdn' | 'accountId' | 'installmentId';
}

interface ContactChoice {
  personalId: string;
  contactType: OtpContactType;
  additionalVerifyEntry: SsoContactDataType;
}

function additionalVerificationAddress({ value, type }: SsoContactDataType) {
  switch (type) {
    case 'installmentId':
      return `${agreementAddress(value)}/additional-verification`;
    case 'accountId':
      return `${accountAddress(value)}/additional-verification`;
    default:
      throw new Error('Invalid type for additional verification');
  }
}

/** Sends the one-time code for an agreement or a bill account to the contact that the customer has picked. */
export const useInstallmentsAdditionalVerificationMutation = () =>
  useApiMutation<ContactChoice, SsoVerification>(
    ['additional-verification'],
    sendTo(
      'POST',
      ({ additionalVerifyEntry }) => additionalVerificationAddress(additionalVerifyEntry),
      ({ personalId, contactType, additionalVerifyEntry: { value, type } }) => ({
        personalId,
        contactType,
        ...(type === 'installmentId' && { installmentId: value }),
      }),
    ),
  );

/** Contacts as the customer may see them. Both empty: there are none. */
export interface SsoContactData {
  email?: string;
  phone?: string;
}

export interface ContactDataQuestion {
  item: SsoContactDataType;
  /** Only for an agreement. */
  personalId?: string;
}

function contactDataRequest({ item: { value, type }, personalId }: ContactDataQuestion) {
  switch (type) {
    case 'msisdn':
      return getFrom(() => api`/api/v1/sso/account/subscription/${formatApiMsisdn(value)}/contact-data`);
    case 'accountId':
      return getFrom(() => `${accountAddress(value)}/contact-data`);
    case 'installmentId':
      return sendTo<null>(
        'POST',
        () => `${agreementAddress(value)}/contact-data`,
        () => ({ personalId, installmentId: value }),
      );
  }
}

/** Where a one-time code for the item can go. Asked anew each time: it is good for one code. */
export const useSSOContactDataMutation = () =>
  useApiMutation<ContactDataQuestion, SsoContactData>(['sso-contact-data'], (context, question, headers) =>
    contactDataRequest(question)(context, null, headers),
  );

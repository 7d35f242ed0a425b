import { formatApiMsisdn } from '@/core/format';

import { api, convertSlashesToUnderscores } from './client/address';
import { getFrom, sendTo } from './client/requests';
import type { ApiMutationOptions, ApiRequestOptions } from './client/types';
import { useApiMutation } from './client/useApiMutation';
import { useApiQuery } from './client/useApiQuery';
import type { OtpContactType, SsoVerification } from './numberAuthorisation';

const agreementAddress = (installmentId: string) =>
  api`/api/v1/sso/account/installment/${convertSlashesToUnderscores(installmentId)}`;
const accountAddress = (accountId: string) => api`/api/v1/sso/account/billing-account/${accountId}`;

interface Agreement {
  personalId: string;
  installmentId: string;
}

/** Starts the proof that an instalment agreement is the customer's. */
export const useSSOInstallmentVerifyMutation = (options?: ApiMutationOptions<Agreement, SsoVerification>) =>
  useApiMutation<Agreement, SsoVerification>(
    ['installment-verification'],
    sendTo('POST', ({ installmentId }) => `${agreementAddress(installmentId)}/verification`),
    options,
  );

/** Ends it with the one-time code. */
export const useSSOInstallmentAuthMutation = (options?: ApiMutationOptions<Agreement & { otp: string }>) =>
  useApiMutation<Agreement & { otp: string }>(
    ['installmentId-authorization'],
    sendTo(
      'PUT',
      ({ installmentId }) => agreementAddress(installmentId),
      ({ personalId, otp, installmentId }) => ({ personalId, otp, installmentId }),
    ),
    options,
  );

interface BillAccount {
  personalId: string;
  accountId: string;
}

/** The same for a bill account. */
export const useSSOBillAccountVerifyMutation = (options?: ApiMutationOptions<BillAccount, SsoVerification>) =>
  useApiMutation<BillAccount, SsoVerification>(
    ['billing-account-verification'],
    sendTo(
      'POST',
      ({ accountId }) => `${accountAddress(accountId)}/verification`,
      ({ personalId }) => ({ personalId }),
    ),
    options,
  );

export const useSSOBillAccountAuthMutation = (options?: ApiMutationOptions<BillAccount & { otp: string }>) =>
  useApiMutation<BillAccount & { otp: string }>(
    ['billing-account-authorization'],
    sendTo(
      'PUT',
      ({ accountId }) => accountAddress(accountId),
      ({ personalId, otp }) => ({ personalId, otp }),
    ),
    options,
  );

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
export const useInstallmentsAdditionalVerificationMutation = (
  options?: ApiMutationOptions<ContactChoice, SsoVerification>,
) =>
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
    options,
  );

/** Contacts as the customer may see them. Both empty: there are none. */
export interface SsoContactData {
  email?: string;
  phone?: string;
}

function contactDataRequest({ value, type }: SsoContactDataType, personalId: string) {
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

/** Where a one-time code for the item can go. */
export const useSSOContactDataQuery = (
  item: SsoContactDataType,
  enabled: boolean,
  personalId: string,
  options?: ApiRequestOptions<SsoContactData>,
) =>
  useApiQuery<SsoContactData>(
    ['sso-contact-data', item.value, item.type],
    contactDataRequest(item, personalId),
    { ...options, enabled },
  );

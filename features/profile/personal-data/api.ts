import { api, getFrom, sendTo, topics, touchedBy, useApiMutation, useApiQuery } from '@/core/api';

export interface ClientEmails {
  /** The status "pending" marks a change that is not yet in effect, here and below. */
  accounts?: { billAccountCode: string; email?: string; status?: string }[];
}

const hasPending = ({ accounts = [] }: { accounts?: { status?: string }[] }) =>
  accounts.some(({ status }) => status === 'pending');

export const clientEmailsKey = [...topics.contacts, 'emails'];

export const useGetClientEmailList = () =>
  useApiQuery<ClientEmails>(
    clientEmailsKey,
    getFrom(() => api`/api/v1/sso/client/emails`),
    { isPending: hasPending },
  );

export interface EmailChange {
  email: string;
  /** The code that the operator has sent to the new address; without it a code is sent. */
  otp?: string;
}

export const useSubscriptionEmailMutation = (billAccountCode = '') =>
  useApiMutation<EmailChange>(
    ['subscription-email', billAccountCode],
    sendTo('POST', () => api`/api/v1/account/billing-account/${billAccountCode}/email`),
    { makesStale: touchedBy.contacts },
  );

export interface CorrespondenceAddress {
  street?: string;
  streetName?: string;
  streetNumber?: string;
  localNumber?: string;
  postalCode?: string;
  city?: string;
}

export interface ClientCorrespondenceAddresses {
  accounts?: { billAccountCode: string; status?: string; address?: CorrespondenceAddress }[];
}

export const correspondenceAddressesKey = [...topics.contacts, 'addresses'];

export const useGetClientCorrespondenceAddresses = () =>
  useApiQuery<ClientCorrespondenceAddresses>(
    correspondenceAddressesKey,
    getFrom(() => api`/api/v1/sso/client/correspondence-addresses`),
    { isPending: hasPending },
  );

export interface CorrespondenceAddressChange extends CorrespondenceAddress {
  /** "detailed" has street name, house and flat number apart; "aggregated" has one street field. */
  type: 'detailed' | 'aggregated';
}

export const usePostClientCorrespondenceAddress = (billAccountCode: string) =>
  useApiMutation<CorrespondenceAddressChange>(
    ['postClientCorrespondenceAddress', billAccountCode],
    sendTo('POST', () => api`/api/v1/account/billing-account/${billAccountCode}/correspondence-address`),
    { makesStale: touchedBy.contacts },
  );

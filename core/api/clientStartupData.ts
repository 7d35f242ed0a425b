import { api } from './client/address';
import { DEFAULT_API_STALE_TIME } from './client/constants';
import { getFrom } from './client/requests';
import type { ApiRequestOptions } from './client/types';
import { useApiQuery } from './client/useApiQuery';
import { topics } from './topics';

export const AccountType = { POSTPAID: 'Postpaid', PREPAID: 'Prepaid', MIX: 'Mix' } as const;
export type AccountType = (typeof AccountType)[keyof typeof AccountType];

/** Accounts that are topped up. */
export const toppedUpTypes: readonly AccountType[] = [AccountType.PREPAID, AccountType.MIX];

/** How far the customer may act on an account. Whatever else the operator sends is a private account. */
export const OwnershipModel = { MANAGED: 'managed', RESTRICTED: 'restricted' } as const;
export type OwnershipModel = (typeof OwnershipModel)[keyof typeof OwnershipModel];

export interface ClientSubscription {
  id?: string;
  msisdn: string;
}

export interface ClientAgreement {
  /** May contain "/". */
  id: string;
}

export interface ClientAccount {
  billAccountCode: string;
  type: AccountType;
  ownershipModel?: string;
  isAuthorized?: boolean;
  subscriptions: ClientSubscription[];
  agreements: ClientAgreement[];
}

/** As the operator sends it: a list may be missing where it would be empty. */
type SentAccount = Omit<ClientAccount, 'subscriptions' | 'agreements'> &
  Partial<Pick<ClientAccount, 'subscriptions' | 'agreements'>>;

export interface ClientStartupData {
  /** `vocative` is the form for a greeting. */
  firstname?: { vocative?: string };
  /** Kind of customer, such as "business". */
  type?: string;
  accessLevel?: string;
  accounts?: SentAccount[];
}

/** What the customer owns: accounts with their numbers and agreements. */
export const useGetClientStartupData = (skip = false, options?: ApiRequestOptions<ClientStartupData>) =>
  useApiQuery<ClientStartupData>(
    [...topics.accounts, 'sso/client'],
    getFrom(() => api`/api/v1/sso/client`),
    { ...options, staleTime: DEFAULT_API_STALE_TIME, enabled: !skip },
  );

export interface AuthorizedAccounts {
  accounts?: { billAccountCode: string }[];
}

/** The accounts that the customer has proved to own. */
export const useAuthorizationClientAccount = (
  skip = false,
  options?: ApiRequestOptions<AuthorizedAccounts>,
) =>
  useApiQuery<AuthorizedAccounts>(
    [...topics.accounts, 'authorized'],
    getFrom(() => api`/api/v1/sso/authorized-accounts`),
    { ...options, staleTime: DEFAULT_API_STALE_TIME, enabled: !skip },
  );

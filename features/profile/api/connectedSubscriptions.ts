import type { QueryClient } from '@tanstack/react-query';

import { api, DEFAULT_API_STALE_TIME, getFrom, sendTo, useApiMutation, useApiQuery } from '@/core/api';
import { formatApiMsisdn, formatMsisdnWithPrefix } from '@/core/format';

export type SharingPrivilege = 'read' | 'management';

/** A number that one customer lets another look after. */
export interface ConnectedSubscription {
  /** The number that is looked after. */
  donor: string;
  recipient: string;
  /** "shared": the donor is the customer's own; otherwise the recipient is. */
  mode: string;
  /** "pending" until the recipient has answered the invitation, then "active". */
  status: string;
  privilege: string;
  /** "30d", or no limit. */
  period?: string;
  endDate?: string;
}

export const isOwnShared = ({ mode }: ConnectedSubscription) => mode === 'shared';

const ownNumberOf = (connection: ConnectedSubscription) =>
  isOwnShared(connection) ? connection.donor : connection.recipient;

const listKey = ['sso-connected-subscriptions'];

export const useConnectedSubscriptionsQuery = () =>
  useApiQuery<{ subscriptions?: ConnectedSubscription[] }>(
    listKey,
    getFrom(() => api`/api/v1/sso/connected-subscriptions`),
    { staleTime: DEFAULT_API_STALE_TIME },
  );

export const refreshConnectedSubscriptions = (cache: QueryClient) =>
  cache.invalidateQueries({ queryKey: listKey });

export interface ShareDataScope {
  /** In days; 0 is for ever. */
  duration: number;
  privilege: SharingPrivilege;
  recipient: string;
}

/** Invites the recipient. Without a code the operator refuses and sends one to the donor. */
export const useShareNumberMutation = (donor: string) =>
  useApiMutation<ShareDataScope & { otp?: string }>(
    ['sso-connected-subscription-mutation'],
    sendTo(
      'PUT',
      () => api`/api/v1/sso/connected-subscriptions/${formatApiMsisdn(donor)}`,
      ({ otp, ...scope }) => ({ otp, ...scope, recipient: formatMsisdnWithPrefix(scope.recipient) }),
    ),
  );

interface InvitationAnswer {
  /** The donor as the list gives it. */
  msisdn: string;
  status: 'accepted' | 'rejected';
}

export const useAnswerInvitationMutation = () =>
  useApiMutation<InvitationAnswer>(
    ['sso-connected-subscriptions-invitation'],
    sendTo('PATCH', () => api`/api/v1/sso/connected-subscriptions/invitation/status`),
  );

/** Ends what two numbers have agreed on, or takes an invitation back. Either side may. */
export const useEndConnectionMutation = () =>
  useApiMutation<ConnectedSubscription>(
    ['sso-connected-subscriptions-removed'],
    sendTo(
      'PATCH',
      (connection) =>
        api`/api/v1/sso/connected-subscriptions/${formatApiMsisdn(ownNumberOf(connection))}/status`,
      (connection) =>
        isOwnShared(connection) ? { status: 'revoked' } : { status: 'removed', donor: connection.donor },
    ),
  );

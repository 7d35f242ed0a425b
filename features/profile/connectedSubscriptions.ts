import {
  api,
  getFrom,
  sendTo,
  topics,
  touchedBy,
  useApiMutation,
  useApiQuery,
  type ApiRequestOptions,
  type Change,
} from '@/core/api';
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
  privilege?: string;
  /** "30d", or no limit. */
  period?: string;
  endDate?: string;
}

export const isOwnShared = ({ mode }: ConnectedSubscription) => mode === 'shared';

const ownNumberOf = (connection: ConnectedSubscription) =>
  isOwnShared(connection) ? connection.donor : connection.recipient;

interface ConnectedSubscriptions {
  subscriptions?: ConnectedSubscription[];
}

export const useSSOConnectedSubscriptionsDataQuery = (options?: ApiRequestOptions<ConnectedSubscriptions>) =>
  useApiQuery<ConnectedSubscriptions>(
    [...topics.sharing],
    getFrom(() => api`/api/v1/sso/connected-subscriptions`),
    {
      ...options,
      isPending: ({ subscriptions = [] }) => subscriptions.some(({ status }) => status === 'pending'),
    },
  );

/** Leads a connection to a status. Once it is there the change is done: its answer may be lost, or another phone quicker. */
function useStatusChange<Value>(
  { donor, recipient }: ConnectedSubscription,
  { key, run }: Change<Value>,
  statusAfter: (value: Value) => 'active' | 'gone',
): Change<Value> {
  const { refetch } = useSSOConnectedSubscriptionsDataQuery({ enabled: false });
  return {
    key,
    run: async (value) => {
      try {
        await run(value);
      } catch (error) {
        const { data } = await refetch();
        const held = data?.subscriptions?.find((one) => one.donor === donor && one.recipient === recipient);
        if (!data || (held?.status ?? 'gone') !== statusAfter(value)) throw error;
      }
    },
  };
}

export interface ShareDataScope {
  /** In days; 0 is for ever. */
  duration: number;
  privilege: SharingPrivilege;
  recipient: string;
}

/** Invites the recipient. Without a code the operator refuses and sends one to the donor. */
export const useSSOConnectedSubscriptionMutation = (donor: string) =>
  useApiMutation<ShareDataScope & { otp?: string }>(
    ['sso-connected-subscription-mutation', donor],
    sendTo(
      'PUT',
      () => api`/api/v1/sso/connected-subscriptions/${formatApiMsisdn(donor)}`,
      ({ otp, ...scope }) => ({ otp, ...scope, recipient: formatMsisdnWithPrefix(scope.recipient) }),
    ),
    { makesStale: touchedBy.sharing },
  );

export type InvitationAnswer = 'accepted' | 'rejected';

export const useSSOConnectedSubscriptionsInvitationMutation = (connection: ConnectedSubscription) =>
  useStatusChange(
    connection,
    useApiMutation<InvitationAnswer>(
      ['sso-connected-subscriptions-invitation', connection.donor],
      sendTo(
        'PATCH',
        () => api`/api/v1/sso/connected-subscriptions/invitation/status`,
        (status) => ({ msisdn: connection.donor, status }),
      ),
      { makesStale: touchedBy.sharing },
    ),
    (answer) => (answer === 'accepted' ? 'active' : 'gone'),
  );

/** Ends what two numbers have agreed on, or takes an invitation back. Either side may. */
export const useSSOConnectedSubscriptionsRemovedMutation = (connection: ConnectedSubscription) =>
  useStatusChange(
    connection,
    useApiMutation<void>(
      ['sso-connected-subscriptions-removed', connection.donor, connection.recipient],
      sendTo(
        'PATCH',
        () => api`/api/v1/sso/connected-subscriptions/${formatApiMsisdn(ownNumberOf(connection))}/status`,
        () =>
          isOwnShared(connection) ? { status: 'revoked' } : { status: 'removed', donor: connection.donor },
      ),
      { makesStale: touchedBy.sharing },
    ),
    () => 'gone',
  );

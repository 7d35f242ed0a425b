import {
  api,
  getFrom,
  sendTo,
  topics,
  touchedBy,
  useApiMutation,
  useApiQuery,
  type Consent,
} from '@/core/api';

/** What the customer has answered; "no_info" while a change is under way. */
export type ConsentState = 'selected' | 'not_selected' | 'no_info';

export interface ClientConsent extends Pick<Consent, 'id'>, Partial<Omit<Consent, 'id'>> {
  level?: string;
  /** Read it with `stateOf`. */
  state?: string;
  summary?: string;
  /** Whoever withdraws it loses the marketing discount. */
  discountEligible?: boolean;
}

/** Any other word is no answer yet. */
export const stateOf = ({ state }: ClientConsent): ConsentState =>
  state === 'selected' || state === 'not_selected' ? state : 'no_info';

/** Whose consents: those of a number or, without one, those of the account. */
export interface ConsentHolder {
  msisdn?: string;
  accountId?: string;
}

const addressOf = ({ msisdn, accountId = '' }: ConsentHolder) =>
  msisdn
    ? api`/api/v1/subscription/${msisdn}/consents`
    : api`/api/v1/account/billing-account/${accountId}/consents`;

/** The operator knows which consents earn a discount: those of "marketing". Their own types may be any. */
export type ConsentPurpose = 'marketing';

export const consentsOfHolderKey = (holder: ConsentHolder, purpose?: ConsentPurpose) => [
  ...topics.consents,
  holder,
  purpose,
];

export const useClientConsentsQuery = (holder: ConsentHolder, purpose?: ConsentPurpose) =>
  useApiQuery<{ consents?: ClientConsent[] }>(
    consentsOfHolderKey(holder, purpose),
    getFrom(() => addressOf(holder) + (purpose ? `?type=${purpose}` : '')),
    {
      enabled: Boolean(holder.msisdn || holder.accountId),
      isPending: ({ consents = [] }) => consents.some((consent) => stateOf(consent) === 'no_info'),
    },
  );

export interface ConsentChange {
  consent: ClientConsent;
  decision: 'selected' | 'not_selected';
}

export const useSaveClientConsentMutation = (holder: ConsentHolder) =>
  useApiMutation<ConsentChange>(
    ['save-client-consent', holder],
    sendTo(
      'POST',
      () => addressOf(holder),
      ({ consent: { id, documentId, consentType, level }, decision }) => ({
        consentDecisions: [{ id, documentId, type: consentType, level, decision }],
      }),
    ),
    { makesStale: touchedBy.consents },
  );

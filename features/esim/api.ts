import { api, getFrom, sendTo, useApiMutation, useApiQuery } from '@/core/api';
import { formatMsisdnWithPrefix } from '@/core/format';

/** A number with the card that carries it. */
export interface SimSubscription {
  msisdn: string;
  /** "physical" is a card of plastic, everything else one inside the phone. */
  type?: string;
  simCardNumber?: string;
}

declare module '@/core/store/handedRecords' {
  interface HandedRecords {
    simSubscription: SimSubscription;
  }
}

interface SimCards {
  accounts?: { subscriptions?: SimSubscription[] }[];
}

export const simCardsKey = ['sim-cards'];

const cardsOf = ({ accounts = [] }: SimCards) => accounts.flatMap(({ subscriptions = [] }) => subscriptions);

export const useGetSimCards = () =>
  useApiQuery<SimCards, SimSubscription[]>(
    simCardsKey,
    getFrom(() => api`/api/v1/sim-cards`),
    { select: cardsOf },
  );

/** Succeeds for a customer who may exchange cards; the refusal says why another may not. */
export const useGetESimEligibility = () =>
  useApiQuery<unknown>(
    ['e-sim-eligibility'],
    getFrom(() => api`/api/v1/e-sim/eligibility`),
  );

interface AvailabilityRequest {
  /** The step of the exchange that asks. */
  processType: 'customer_verification' | 'customer_authorization' | 'external_verification';
  otp?: string;
}

interface EsimAvailability {
  available?: boolean;
  /** The card of this number has been exchanged before. */
  orderExists?: boolean;
}

/** Whether the exchange of a number may go on. */
export const useESimAvailabilityMutation = (msisdn: string) =>
  useApiMutation<AvailabilityRequest, EsimAvailability>(
    ['e-sim-available', msisdn],
    sendTo('POST', () => api`/api/v1/subscription/${formatMsisdnWithPrefix(msisdn)}/e-sim/availability`),
  );

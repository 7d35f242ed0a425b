import { api, getFrom, useApiQuery } from '@/core/api';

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

export const useGetSimCards = () =>
  useApiQuery<SimCards>(
    simCardsKey,
    getFrom(() => api`/api/v1/sim-cards`),
  );

/** Succeeds for a customer who may exchange cards; the refusal says why another may not. */
export const useGetESimEligibility = () =>
  useApiQuery<unknown>(
    ['e-sim-eligibility'],
    getFrom(() => api`/api/v1/e-sim/eligibility`),
  );

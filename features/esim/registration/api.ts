import { api, sendTo, useApiMutation } from '@/core/api';

import { simCardsKey } from '../api';

/** A number, and what is printed on the card that belongs to it. */
export interface SimCardData {
  msisdn: string;
  cardNumber: string;
}

declare module '@/core/store/handedRecords' {
  interface HandedRecords {
    simCard: SimCardData;
  }
}

/** Registers cards. A refusal tells the reason for each card number. */
export const useESimRegistrationMutation = () =>
  useApiMutation<{ cardsData: SimCardData[] }>(
    ['sim-registration'],
    sendTo('POST', () => api`/api/v1/sim-registration`),
    { makesStale: [simCardsKey] },
  );

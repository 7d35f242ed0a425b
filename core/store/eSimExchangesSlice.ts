import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { StoreState } from './storeState';

/** A new card that has been ordered and not been handed over yet. */
export interface ESimExchange {
  /** The login of the customer who ordered it: only they are shown it. */
  owner: string;
  msisdn: string;
  /** Whether it goes to this device or to another. */
  destination?: 'CURRENT' | 'OTHER';
  /** Milliseconds since the epoch. */
  orderedAt: number;
}

interface ESimExchangesState {
  /** The latest first, one for each number. It goes with the delivery, or when the operator says that no card will come. */
  underWay: ESimExchange[];
}

declare module './storeState' {
  interface StoreState {
    eSimExchanges: ESimExchangesState;
  }
}

/** For what comes back from the storage. */
export function isESimExchange(value: unknown): value is ESimExchange {
  const { owner, msisdn, orderedAt } = (value ?? {}) as Partial<ESimExchange>;
  return typeof owner === 'string' && typeof msisdn === 'string' && typeof orderedAt === 'number';
}

type CardOfOwner = Pick<ESimExchange, 'owner' | 'msisdn'>;

const without = (exchanges: ESimExchange[], { owner, msisdn }: CardOfOwner) =>
  exchanges.filter((one) => one.owner !== owner || one.msisdn !== msisdn);

const initialState: ESimExchangesState = { underWay: [] };

const eSimExchangesSlice = createSlice({
  name: 'e-sim-exchanges',
  initialState,
  reducers: {
    rememberESimExchange: ({ underWay }, { payload }: PayloadAction<ESimExchange>) => ({
      underWay: [payload, ...without(underWay, payload)],
    }),
    forgetESimExchange: ({ underWay }, { payload }: PayloadAction<CardOfOwner>) => ({
      underWay: without(underWay, payload),
    }),
  },
});

export const eSimExchangesReducer = eSimExchangesSlice.reducer;
export const { rememberESimExchange, forgetESimExchange } = eSimExchangesSlice.actions;

export const selectESimExchange = (owner: string) => (state: StoreState) =>
  state.eSimExchanges.underWay.find((exchange) => exchange.owner === owner);

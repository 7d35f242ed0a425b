/*
 * Leads from the discounts of all numbers to those of one and back. The chosen number is stored on
 * the way in, for the second view to read, and is replaced by the next choice. Only the first view
 * leads out of the flow.
 */
import { assign, setup } from 'xstate';

type Event = { type: 'ShowDiscountsListView'; msisdn: string } | { type: 'BACK' };

/** The discounts of all numbers, and of one. */
export const discountsMachine = setup({
  types: { context: {} as { msisdn: string }, events: {} as Event },
}).createMachine({
  id: 'DiscountsMachine',
  context: { msisdn: '' },
  initial: 'DiscountsView',
  states: {
    DiscountsView: {
      on: {
        ShowDiscountsListView: {
          target: 'DiscountsListView',
          actions: assign(({ event: { msisdn } }) => ({ msisdn })),
        },
        BACK: 'ExitProcess',
      },
    },
    DiscountsListView: { on: { BACK: 'DiscountsView' } },
    ExitProcess: { type: 'final' },
  },
});

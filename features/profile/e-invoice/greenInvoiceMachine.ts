/*
 * Moves between the accounts, the form and the result. Choosing an account stores its number and
 * purpose, and the form's outcome is stored on the way to the result.
 */
import { assign, setup } from 'xstate';

/**
 * Part of the title keys in GreenInvoiceResultView, so a new value needs a text there for both
 * outcomes.
 */
export type InvoiceProcessType = 'ACTIVATION' | 'DEACTIVATION' | 'MODIFIED';

/**
 * process and isSuccess hold their initial values until the form reports both in one event.
 */
interface GreenInvoice {
  msisdn?: string;
  /** The customer came for this one number and goes back to its discounts. */
  isForDiscount?: boolean;
  process: InvoiceProcessType;
  isSuccess: boolean;
}

/**
 * A selection without isForDiscount overwrites an earlier true with undefined. On the result, EXIT
 * returns to the accounts unless the visit was for a discount, while BACK ends the flow either
 * way.
 */
type Event =
  | { type: 'SelectGreenInvoiceFormView'; msisdn: string; isForDiscount?: boolean }
  | { type: 'GreenInvoiceResultView'; process: InvoiceProcessType; isSuccess: boolean }
  | { type: 'BACK' | 'EXIT' };

/** How invoices come: the accounts, the form of one, and what became of a change. */
export const greenInvoiceMachine = setup({
  types: { context: {} as GreenInvoice, events: {} as Event },
  guards: { isForDiscount: ({ context }) => context.isForDiscount === true },
}).createMachine({
  id: 'GreenInvoiceMachine',
  context: { process: 'MODIFIED', isSuccess: false },
  initial: 'GreenInvoiceView',
  states: {
    GreenInvoiceView: {
      on: {
        SelectGreenInvoiceFormView: {
          target: 'GreenInvoiceFormView',
          actions: assign(({ event: { msisdn, isForDiscount } }) => ({ msisdn, isForDiscount })),
        },
        BACK: 'ExitProcess',
      },
    },
    GreenInvoiceFormView: {
      on: {
        GreenInvoiceResultView: {
          target: 'GreenInvoiceResultView',
          actions: assign(({ event: { process, isSuccess } }) => ({ process, isSuccess })),
        },
        BACK: [{ guard: 'isForDiscount', target: 'ExitProcess' }, { target: 'GreenInvoiceView' }],
      },
    },
    GreenInvoiceResultView: {
      on: {
        EXIT: [{ guard: 'isForDiscount', target: 'ExitProcess' }, { target: 'GreenInvoiceView' }],
        BACK: 'ExitProcess',
      },
    },
    ExitProcess: { type: 'final' },
  },
});

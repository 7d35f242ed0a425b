/*
 * Moves a payment from the web page to a pending status, then to one of three outcomes, and ends
 * once it is closed. `Initialize` is handled at the root, so it replaces the context and returns
 * to the page from any state but the outer final one. Events that the current state does not list
 * are dropped: `TransactionSuccess` before `TransactionCompleted` changes nothing.
 */
import { assign, setup } from 'xstate';

export interface Transaction {
  transactionId: string;
  /** The payment operator's page. */
  transactionUrl: string;
}

type Event =
  | ({ type: 'Initialize' } & Transaction)
  | {
      type:
        'TransactionCompleted' | 'TransactionSuccess' | 'TransactionFailed' | 'TransactionTimeout' | 'Exit';
    };

/**
 * The target is the sibling `ExitProcess` inside `TransactionStatusView`. Reaching it fires
 * `onDone`, which leads to the outer `ExitProcess` and ends the machine.
 */
const close = { Exit: 'ExitProcess' } as const;

/** One payment: the operator's page, and then the wait for how it ended. */
export const transactionMachine = setup({
  types: { context: {} as Transaction, events: {} as Event },
}).createMachine({
  id: 'TransactionMachine',
  context: { transactionId: '-1', transactionUrl: '' },
  initial: 'TransactionGenericWebView',
  on: {
    Initialize: {
      target: '.TransactionGenericWebView',
      actions: assign(({ event: { transactionId, transactionUrl } }) => ({ transactionId, transactionUrl })),
    },
  },
  states: {
    TransactionGenericWebView: { on: { TransactionCompleted: 'TransactionStatusView' } },
    TransactionStatusView: {
      initial: 'Pending',
      onDone: 'ExitProcess',
      states: {
        Pending: {
          on: {
            ...close,
            TransactionSuccess: 'Success',
            TransactionFailed: 'Failure',
            TransactionTimeout: 'Timeout',
          },
        },
        Success: { on: close },
        Failure: { on: close },
        Timeout: { on: close },
        ExitProcess: { type: 'final' },
      },
    },
    ExitProcess: { type: 'final' },
  },
});

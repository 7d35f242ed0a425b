/*
 * Describes a payment as a one-way path: web view, then status, then the end.
 */
import { setup } from 'xstate';

declare module '@/shell/machines/flowMachines' {
  interface FlowMachines {
    transactionService: typeof transactionMachine;
  }
}

type Event = { type: 'TransactionCompleted' } | { type: 'Exit' };

/**
 * Each event works in one state only: Exit does nothing in the web view, and a repeated
 * TransactionCompleted does nothing in the status view.
 */
export const transactionMachine = setup({ types: { events: {} as Event } }).createMachine({
  id: 'TransactionMachine',
  initial: 'TransactionGenericWebView',
  states: {
    TransactionGenericWebView: { on: { TransactionCompleted: 'TransactionStatusView' } },
    TransactionStatusView: { on: { Exit: 'ExitProcess' } },
    ExitProcess: { type: 'final' },
  },
});

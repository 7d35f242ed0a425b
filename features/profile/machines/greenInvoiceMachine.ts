/*
 * Runs a flow that has a single view and no context; BACK is its one event and ends it.
 */
import { setup } from 'xstate';

declare module '@/shell/machines/flowMachines' {
  interface FlowMachines {
    greenInvoiceService: typeof greenInvoiceMachine;
  }
}

export const greenInvoiceMachine = setup({ types: { events: {} as { type: 'BACK' } } }).createMachine({
  id: 'GreenInvoiceMachine',
  initial: 'GreenInvoiceView',
  states: {
    GreenInvoiceView: { on: { BACK: 'ExitProcess' } },
    ExitProcess: { type: 'final' },
  },
});

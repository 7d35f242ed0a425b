/*
 * Runs a flow of one view, in which BACK leads to the final state and so stops the machine.
 */
import { setup } from 'xstate';

declare module '@/shell/machines/flowMachines' {
  interface FlowMachines {
    discountsService: typeof discountsMachine;
  }
}

export const discountsMachine = setup({ types: { events: {} as { type: 'BACK' } } }).createMachine({
  id: 'DiscountsMachine',
  initial: 'DiscountsView',
  states: {
    DiscountsView: { on: { BACK: 'ExitProcess' } },
    ExitProcess: { type: 'final' },
  },
});

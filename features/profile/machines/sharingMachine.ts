/*
 * Runs a flow that consists of one view; BACK there enters the final state, and nothing is kept in
 * a context.
 */
import { setup } from 'xstate';

declare module '@/shell/machines/flowMachines' {
  interface FlowMachines {
    sharingDataService: typeof sharingMachine;
  }
}

export const sharingMachine = setup({ types: { events: {} as { type: 'BACK' } } }).createMachine({
  id: 'sharingMachine',
  initial: 'ShareInformationView',
  states: {
    ShareInformationView: { on: { BACK: 'ExitProcess' } },
    ExitProcess: { type: 'final' },
  },
});

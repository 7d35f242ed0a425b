import { setup } from 'xstate';

declare module '@/shell/machines/flowMachines' {
  interface FlowMachines {
    manageNumbersDataService: typeof manageNumbersMachine;
  }
}

export const manageNumbersMachine = setup({ types: { events: {} as { type: 'BACK' } } }).createMachine({
  id: 'manageNumbersMachine',
  initial: 'ManageNumbersView',
  states: {
    ManageNumbersView: { on: { BACK: 'ExitProcess' } },
    ExitProcess: { type: 'final' },
  },
});

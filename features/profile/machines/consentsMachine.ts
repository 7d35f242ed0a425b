import { setup } from 'xstate';

declare module '@/shell/machines/flowMachines' {
  interface FlowMachines {
    consentsService: typeof consentsMachine;
  }
}

export const consentsMachine = setup({ types: { events: {} as { type: 'BACK' } } }).createMachine({
  id: 'consentsMachine',
  initial: 'ManageConsentsView',
  states: {
    ManageConsentsView: { on: { BACK: 'ExitProcess' } },
    ExitProcess: { type: 'final' },
  },
});

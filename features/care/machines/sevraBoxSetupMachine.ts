/*
 * A flow of two states, typed into the app's flow registry: BACK takes it from its initial state
 * to the final one.
 */
import { setup } from 'xstate';

declare module '@/shell/machines/flowMachines' {
  interface FlowMachines {
    sevraboxSetupDataService: typeof sevraBoxSetupMachine;
  }
}

export const sevraBoxSetupMachine = setup({ types: { events: {} as { type: 'BACK' } } }).createMachine({
  id: 'sevraBoxSetupMachine',
  initial: 'InitialSevraBox',
  states: {
    InitialSevraBox: { on: { BACK: 'ExitProcess' } },
    ExitProcess: { type: 'final' },
  },
});

/*
 * Leads from the list of numbers to one connection and on to the result of a change. The two
 * events of the list store the connection in the context before the next view opens, so that view
 * can rely on it. Success and error events, sent from outside, choose the child state of the
 * matching result. Next returns to the list, and BACK on a result ends the flow.
 */
import { assign, setup } from 'xstate';

import type { ConnectedSubscription } from '../api/connectedSubscriptions';

declare module '@/shell/machines/flowMachines' {
  interface FlowMachines {
    manageNumbersDataService: typeof manageNumbersMachine;
  }
}

/**
 * Choosing a number has to bring its connection along; the later events need none, since the
 * context holds it.
 */
type Event =
  | { type: 'ManageNumber' | 'SharedNumber'; connection: ConnectedSubscription }
  | {
      type:
        | 'ManageNumberSuccess'
        | 'ManageNumberError'
        | 'ManageSharedNumberCancelSuccess'
        | 'ManageSharedNumberCancelError'
        | 'SharedNumberSuccess'
        | 'SharedNumberError'
        | 'Next'
        | 'BACK';
    };

/**
 * Shared by three states. Success and Error handle nothing themselves, so Next and BACK fall
 * through to this parent. The targets are resolved among its siblings, which is why it must stand
 * on the same level as ManageNumbersView.
 */
const result = {
  initial: 'Success',
  states: { Success: {}, Error: {} },
  on: { Next: 'ManageNumbersView', BACK: 'ExitProcess' },
} as const;

/** The numbers that customers look after for each other: the list, one of them, and what became of a change. */
export const manageNumbersMachine = setup({
  types: {
    // As it was when the customer chose it: the list may have lost it since.
    context: {} as { connection?: ConnectedSubscription },
    events: {} as Event,
  },
}).createMachine({
  id: 'manageNumbersMachine',
  context: {},
  initial: 'ManageNumbersView',
  states: {
    ManageNumbersView: {
      on: {
        ManageNumber: {
          target: 'ManageNumberView',
          actions: assign(({ event: { connection } }) => ({ connection })),
        },
        SharedNumber: {
          target: 'SharedNumberView',
          actions: assign(({ event: { connection } }) => ({ connection })),
        },
        BACK: 'ExitProcess',
      },
    },
    ManageNumberView: {
      on: {
        ManageNumberSuccess: 'ManageNumberResult.Success',
        ManageNumberError: 'ManageNumberResult.Error',
        ManageSharedNumberCancelSuccess: 'ManageSharedNumberCancelResult.Success',
        ManageSharedNumberCancelError: 'ManageSharedNumberCancelResult.Error',
        BACK: 'ManageNumbersView',
      },
    },
    SharedNumberView: {
      on: {
        SharedNumberSuccess: 'SharedNumberResult.Success',
        SharedNumberError: 'SharedNumberResult.Error',
        BACK: 'ManageNumbersView',
      },
    },
    ManageNumberResult: result,
    SharedNumberResult: result,
    ManageSharedNumberCancelResult: result,
    ExitProcess: { type: 'final' },
  },
});

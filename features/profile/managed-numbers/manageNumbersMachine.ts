import { assign, setup } from 'xstate';

import type { ConnectedSubscription } from '../connectedSubscriptions';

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
        | 'ComeFromSharing'
        | 'BACK';
    };

const result = {
  initial: 'Success',
  states: { Success: {}, Error: {} },
  on: {
    Next: 'ManageNumbersView',
    // Whoever was about to share a number first sees what has changed.
    BACK: [{ guard: 'isFromSharing', target: 'ManageNumbersView' }, { target: 'ExitProcess' }],
  },
} as const;

/** The numbers that customers look after for each other: the list, one of them, and what became of a change. */
export const manageNumbersMachine = setup({
  types: {
    context: {} as {
      /** As it was when the customer chose it: the list may have lost it since. */
      connection?: ConnectedSubscription;
      isFromSharing?: boolean;
    },
    events: {} as Event,
  },
  guards: { isFromSharing: ({ context }) => context.isFromSharing === true },
}).createMachine({
  id: 'manageNumbersMachine',
  context: {},
  initial: 'ManageNumbersView',
  states: {
    ManageNumbersView: {
      on: {
        ComeFromSharing: { actions: assign({ isFromSharing: true }) },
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

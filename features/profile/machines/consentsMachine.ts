/*
 * Leads from the list of consents to the details of one, through its change to the result and
 * back. SelectConsent stores the consent in the context, where it stays until another is selected.
 * The change itself happens outside the machine, which waits in ModifyConsent for the event that
 * picks the Success or Error child. Next and TryAgain both return to the list, whereas BACK on a
 * result ends the flow.
 */
import { assign, setup } from 'xstate';

import type { ClientConsent } from '../consents/api/clientConsents';

declare module '@/shell/machines/flowMachines' {
  interface FlowMachines {
    consentsService: typeof consentsMachine;
  }
}

/**
 * SelectConsent alone carries data; the others are plain signals.
 */
type Event =
  | { type: 'SelectConsent'; consent: ClientConsent }
  | { type: 'BACK' | 'ModifyConsent' | 'ModificationSuccess' | 'ModificationError' | 'Next' | 'TryAgain' };

/** The consents of a number: the list, one of them, and how its change went. */
export const consentsMachine = setup({
  types: { context: {} as { consent?: ClientConsent }, events: {} as Event },
}).createMachine({
  id: 'consentsMachine',
  context: {},
  initial: 'ManageConsentsView',
  states: {
    ManageConsentsView: {
      on: {
        SelectConsent: {
          target: 'ManageConsentDetailsView',
          actions: assign(({ event }) => ({ consent: event.consent })),
        },
        BACK: 'ExitProcess',
      },
    },
    ManageConsentDetailsView: { on: { ModifyConsent: 'ModifyConsent', BACK: 'ManageConsentsView' } },
    ModifyConsent: {
      on: {
        ModificationSuccess: 'ManageConsentResultView.Success',
        ModificationError: 'ManageConsentResultView.Error',
        BACK: 'ManageConsentsView',
      },
    },
    ManageConsentResultView: {
      initial: 'Success',
      states: {
        Success: { on: { Next: '#consentsMachine.ManageConsentsView' } },
        Error: { on: { TryAgain: '#consentsMachine.ManageConsentsView' } },
      },
      on: { BACK: 'ExitProcess' },
    },
    ExitProcess: { type: 'final' },
  },
});

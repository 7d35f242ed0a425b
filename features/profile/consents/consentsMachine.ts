/*
 * Holds the steps of managing consents: the list, the details of one consent, the result of its
 * change, and the exit. Choosing a consent stores it with its holder, and both stay in the context
 * for the details and the result. Marking the visit as one for a discount changes no state, but it
 * decides where a retry leads after an error: out of the flow for a discount, otherwise back to
 * the list. Going back from either result ends the flow.
 */
import { assign, setup } from 'xstate';

import type { ClientConsent, ConsentHolder } from './api';

export interface ChosenConsent {
  consent: ClientConsent;
  /** Whose it is, whatever number the customer chooses elsewhere meanwhile. */
  holder: ConsentHolder;
}

interface Context extends Partial<ChosenConsent> {
  /** The customer came to earn the discount of this number. */
  discountOf?: string;
}

/**
 * Only the first two events carry data, which the machine copies into its context. An assignment
 * replaces just the fields it names, so choosing a consent keeps discountOf.
 */
type Event =
  | ({ type: 'SelectConsent' } & ChosenConsent)
  | { type: 'ShowDiscountConsents'; msisdn: string }
  | { type: 'BACK' | 'ModificationSuccess' | 'ModificationError' | 'Next' | 'TryAgain' };

/** The consents of a number: the list, one of them, and how its change went. */
export const consentsMachine = setup({
  types: { context: {} as Context, events: {} as Event },
  guards: { isForDiscount: ({ context }) => context.discountOf !== undefined },
}).createMachine({
  id: 'consentsMachine',
  context: {},
  initial: 'ManageConsentsView',
  states: {
    ManageConsentsView: {
      on: {
        ShowDiscountConsents: { actions: assign(({ event: { msisdn } }) => ({ discountOf: msisdn })) },
        SelectConsent: {
          target: 'ManageConsentDetailsView',
          actions: assign(({ event: { consent, holder } }) => ({ consent, holder })),
        },
        BACK: 'ExitProcess',
      },
    },
    ManageConsentDetailsView: {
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
        Error: {
          on: {
            TryAgain: [
              { guard: 'isForDiscount', target: '#consentsMachine.ExitProcess' },
              { target: '#consentsMachine.ManageConsentsView' },
            ],
          },
        },
      },
      on: { BACK: 'ExitProcess' },
    },
    ExitProcess: { type: 'final' },
  },
});

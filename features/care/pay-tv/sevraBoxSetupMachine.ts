/*
 * Holds the order of the steps for linking an account or withdrawing the consent; the screens do
 * the requests and send the events. PresentationServices leads through the presentation and the
 * form to the result, WithDrawConsent through the withdrawal screen to the same result.
 * ConsentType changes only the context, so it has to come before Next. Error leads to a state
 * whose TryAgain ends the flow.
 */
import { assign, setup } from 'xstate';

/**
 * Starts empty, and only the form and withdrawal states write to it.
 */
interface SevraBoxSetup {
  /** What became of the consent. */
  consentType?: 'enabled' | 'disabled';
  /** Where the full clause was opened. */
  previousScreen?: 'WithdrawSevraBoxConsentView' | 'ConfirmPresentationDataView';
}

/**
 * An event that the current state does not list is ignored: BACK, for one, does nothing on the
 * result.
 */
type Event =
  | {
      type:
        | 'PresentationServices'
        | 'WithDrawConsent'
        | 'BACK'
        | 'Next'
        | 'ExpansionClause'
        | 'Error'
        | 'Close'
        | 'Dismiss'
        | 'TryAgain';
    }
  | { type: 'ConsentType'; consentType: 'enabled' | 'disabled' };

/** A customer links a pay-TV account, or takes the consent back. */
export const sevraBoxSetupMachine = setup({
  types: { context: {} as SevraBoxSetup, events: {} as Event },
  guards: {
    // Opening the clause records the state it was opened from. BACK tries this guard first, then
    // the one for the form, and with neither true it would stay on the clause.
    isPreviousScreenWithdrawConsentView: ({ context }) =>
      context.previousScreen === 'WithdrawSevraBoxConsentView',
    isPreviousScreenConfirmPresentationDataView: ({ context }) =>
      context.previousScreen === 'ConfirmPresentationDataView',
  },
}).createMachine({
  id: 'sevraBoxSetupMachine',
  context: {},
  initial: 'InitialSevraBox',
  states: {
    InitialSevraBox: {
      on: {
        PresentationServices: 'PresentationServicesView',
        WithDrawConsent: 'WithdrawSevraBoxConsentView',
        BACK: 'ExitProcess',
      },
    },
    PresentationServicesView: { on: { Next: 'ConfirmPresentationDataView', BACK: 'ExitProcess' } },
    ConfirmPresentationDataView: {
      on: {
        Next: 'PresentationServiceResultView',
        ConsentType: { actions: assign(({ event: { consentType } }) => ({ consentType })) },
        ExpansionClause: {
          target: 'ClausePresentationView',
          actions: assign({ previousScreen: 'ConfirmPresentationDataView' }),
        },
        BACK: 'PresentationServicesView',
        Dismiss: 'ExitProcess',
        Error: 'DataLoadErrorView',
      },
    },
    WithdrawSevraBoxConsentView: {
      on: {
        Next: 'PresentationServiceResultView',
        ConsentType: { actions: assign(({ event: { consentType } }) => ({ consentType })) },
        ExpansionClause: {
          target: 'ClausePresentationView',
          actions: assign({ previousScreen: 'WithdrawSevraBoxConsentView' }),
        },
        BACK: 'ExitProcess',
        Error: 'DataLoadErrorView',
      },
    },
    ClausePresentationView: {
      on: {
        BACK: [
          { guard: 'isPreviousScreenWithdrawConsentView', target: 'WithdrawSevraBoxConsentView' },
          { guard: 'isPreviousScreenConfirmPresentationDataView', target: 'ConfirmPresentationDataView' },
        ],
      },
    },
    PresentationServiceResultView: { on: { Close: 'ExitProcess' } },
    DataLoadErrorView: { on: { TryAgain: 'ExitProcess' } },
    ExitProcess: { type: 'final' },
  },
});

/*
 * Holds the paths through the personal data screens: a menu, then for each kind of data a list, a
 * form and a result, with a code screen for e-mail. Views send events, and the `keep` action
 * copies the data of an event into the context, from which the forms take their first values. A
 * result is left by Exit: success leads back to the list, failure to the form. BACK in the menu
 * ends the machine.
 */
import { assign, setup } from 'xstate';

import type { ClientAccount } from '@/core/api';

import type { CorrespondenceAddress } from './api';

/**
 * Everything is optional, because the machine starts with an empty context and fills it when an
 * account is selected.
 */
interface Context {
  /** Whose data the customer changes. */
  account?: ClientAccount;
  /**
   * First the address the account has, and after OtpVerificationRequired the new one that waits
   * for its code. Going back from the code screen thus finds the new address in the form.
   */
  email?: string;
  address?: CorrespondenceAddress;
  /** What could not be saved, to try again. */
  draft?: CorrespondenceAddress;
}

/**
 * `keep` spreads everything but `type` into the context, so the names here must match those in
 * Context. It also clears the draft unless the event brings one, so selecting an account never
 * shows the failed attempt of another.
 */
type Event =
  | ({ type: 'SelectContract'; account: ClientAccount } & Pick<Context, 'email' | 'address'>)
  | { type: 'OtpVerificationRequired'; email: string }
  | { type: 'ModificationFailure'; draft: CorrespondenceAddress }
  | {
      /**
       * These carry no data and leave the context alone. That is why Exit after a failure still
       * finds the draft.
       */
      type:
        | 'ShowEmailsList'
        | 'ShowCorrespondenceAddressList'
        | 'ModificationSuccess'
        | 'ModificationError'
        | 'Exit'
        | 'BACK';
    };

/** The contact e-mail and the postal address of each account: the lists, the forms, and how a change went. */
export const personalDataMachine = setup({
  types: { context: {} as Context, events: {} as Event },
  actions: {
    keep: assign(({ event: { type: _type, ...data } }) => ({ draft: undefined, ...data })),
  },
}).createMachine({
  id: 'ContractAddressMachine',
  context: {},
  initial: 'PersonalDataView',
  states: {
    PersonalDataView: {
      on: {
        ShowEmailsList: 'ContactInformationView',
        ShowCorrespondenceAddressList: 'CorrespondenceListView',
        BACK: 'ExitProcess',
      },
    },
    ContactInformationView: {
      on: { SelectContract: { target: 'AddressEmailView', actions: 'keep' }, BACK: 'PersonalDataView' },
    },
    AddressEmailView: {
      on: {
        OtpVerificationRequired: { target: 'AddressEmailOtpView', actions: 'keep' },
        ModificationSuccess: 'AddressEmailResultView.Success',
        BACK: 'ContactInformationView',
      },
    },
    AddressEmailOtpView: {
      on: {
        ModificationSuccess: 'AddressEmailResultView.Success',
        ModificationError: 'AddressEmailResultView.Error',
        BACK: 'AddressEmailView',
      },
    },
    AddressEmailResultView: {
      initial: 'Success',
      states: {
        Success: { on: { Exit: '#ContractAddressMachine.ContactInformationView' } },
        Error: { on: { Exit: '#ContractAddressMachine.AddressEmailView' } },
      },
    },
    CorrespondenceListView: {
      on: {
        SelectContract: { target: 'CorrespondenceAddressEditFormView', actions: 'keep' },
        BACK: 'PersonalDataView',
      },
    },
    CorrespondenceAddressEditFormView: {
      on: {
        ModificationSuccess: 'CorrespondenceAddressEditStatusView.Success',
        ModificationFailure: { target: 'CorrespondenceAddressEditStatusView.Error', actions: 'keep' },
        BACK: 'CorrespondenceListView',
      },
    },
    CorrespondenceAddressEditStatusView: {
      initial: 'Success',
      states: {
        Success: { on: { Exit: '#ContractAddressMachine.CorrespondenceListView' } },
        Error: { on: { Exit: '#ContractAddressMachine.CorrespondenceAddressEditFormView' } },
      },
    },
    ExitProcess: { type: 'final' },
  },
});

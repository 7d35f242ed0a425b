/*
 * Keeps the steps of sharing a number as a state machine, with the choices made so far in its
 * context. The path runs from the information step through the number, the recipient and the data
 * scope to a code step, then to a result that is either Success or Error. ShareDataScopeView can
 * also reach the result directly, so a run may end without the code step. Going back clears
 * nothing: an earlier choice stays in the context until its step is answered again. ExitProcess is
 * final, so the machine takes no more events once it is there.
 */
import { assign, setup } from 'xstate';

import type { ApiErrorCode } from '@/core/api';

import type { ShareDataScope } from '../connectedSubscriptions';

export interface ShareRecipient {
  msisdn: string;
  /** From the phone book; empty for a number that was typed. */
  name: string;
}

interface Sharing {
  /**
   * Empty until SelectedNumberToShare arrives. TryAgain leads to ShareNumberForView, past that
   * step, so another attempt uses the same number.
   */
  selectedNumberToShare: string;
  /**
   * Filled either by SelectNumber or by PassMsisdn; the later one replaces the earlier.
   */
  shareContactFor: ShareRecipient | null;
  shareDataScope: ShareDataScope | null;
  /**
   * Null also after an OtpError without a code, because the assign defaults to null. Success
   * leaves the field as it is, so the state tells how the last attempt ended, not this value.
   */
  errorCode: ApiErrorCode | null;
}

/**
 * A state ignores what it does not list: Success in ShareNumberForView, for example, changes
 * nothing.
 */
type Event =
  | { type: 'Next' | 'WriteNumber' | 'Success' | 'TryAgain' | 'BACK' }
  | { type: 'SelectedNumberToShare'; selectedNumberToShare: string }
  | { type: 'SelectNumber' | 'PassMsisdn'; shareContactFor: ShareRecipient }
  | { type: 'MoveToOtp'; shareDataScope: ShareDataScope }
  | { type: 'OtpError'; errorCode?: ApiErrorCode };

/** A customer lets somebody else look after a number: which one, who, how far, and a code that proves it. */
export const sharingMachine = setup({
  types: { context: {} as Sharing, events: {} as Event },
}).createMachine({
  id: 'sharingMachine',
  context: { selectedNumberToShare: '', shareContactFor: null, shareDataScope: null, errorCode: null },
  initial: 'ShareInformationView',
  states: {
    ShareInformationView: { on: { Next: 'SelectSharingMsisdnView', BACK: 'ExitProcess' } },
    SelectSharingMsisdnView: {
      on: {
        SelectedNumberToShare: {
          target: 'ShareNumberForView',
          actions: assign(({ event: { selectedNumberToShare } }) => ({ selectedNumberToShare })),
        },
        BACK: 'ShareInformationView',
      },
    },
    ShareNumberForView: {
      on: {
        SelectNumber: {
          target: 'ShareDataScopeView',
          actions: assign(({ event: { shareContactFor } }) => ({ shareContactFor })),
        },
        WriteNumber: 'WriteNumberView',
        BACK: 'SelectSharingMsisdnView',
      },
    },
    WriteNumberView: {
      on: {
        PassMsisdn: {
          target: 'ShareDataScopeView',
          actions: assign(({ event: { shareContactFor } }) => ({ shareContactFor })),
        },
        BACK: 'SelectSharingMsisdnView',
      },
    },
    ShareDataScopeView: {
      on: {
        MoveToOtp: {
          target: 'ShareOtpView',
          actions: assign(({ event: { shareDataScope } }) => ({ shareDataScope })),
        },
        Success: 'ShareResultView.Success',
        OtpError: {
          target: 'ShareResultView.Error',
          actions: assign(({ event: { errorCode = null } }) => ({ errorCode })),
        },
        BACK: 'ShareNumberForView',
      },
    },
    ShareOtpView: {
      on: {
        Success: 'ShareResultView.Success',
        OtpError: {
          target: 'ShareResultView.Error',
          actions: assign(({ event: { errorCode = null } }) => ({ errorCode })),
        },
        BACK: 'ShareDataScopeView',
      },
    },
    ShareResultView: {
      initial: 'Success',
      states: {
        Success: { on: { Next: '#sharingMachine.ManageSharedNumberView' } },
        Error: { on: { TryAgain: '#sharingMachine.ShareNumberForView' } },
      },
    },
    ManageSharedNumberView: { on: { BACK: 'ExitProcess' } },
    ExitProcess: { type: 'final' },
  },
});

/*
 * Leads the customer from the choice of a number or an agreement to a proven result. A number goes
 * through one of three forms to VerifyMsisdnReceived, whose reply means success, failure or a
 * further proof in OtpProcess; an agreement goes from its form straight to OtpProcess. The forms
 * share ssoAuthorizationType, so moves between them set it together with the target. Reaching the
 * inner ExitProcess fires onDone, which chooses the next process.
 */
import { onboardingSetup } from './onboardingSetup';
import { installmentsForm, otpProcess, verificationReply } from './ssoVerificationStates';

/**
 * Taken from the setup, so actions, guards and context fields named below are type-checked.
 * Targets that start with #OnboardingMachine resolve only once this config sits inside that
 * machine.
 */
const { assign, createStateConfig } = onboardingSetup;
/**
 * Runs on each entry to SelectSSOServicesView and on the way back from PukProcess. The params
 * arrive as the second argument of authorizeWith.
 */
const pesel = { type: 'authorizeWith', params: 'PESEL' } as const;
/**
 * Goes with every move to PukProcess, including BACK from RemindZK5. The event is called
 * SwitchToZK5, yet the type it sets is PUK.
 */
const puk = { type: 'authorizeWith', params: 'PUK' } as const;
/**
 * Set only on the way to RemindZK5. At the end of OtpProcess it fails both the PESEL and the PUK
 * guard, so the flow goes on to SSOZorvoCodeView, where a code is entered and confirmed, instead
 * of SuccessSSOView.
 */
const zk5 = { type: 'authorizeWith', params: 'ZK5' } as const;

/** Tying a number or an instalment agreement to the customer's account. */
export const ssoAuthorization = createStateConfig({
  initial: 'SelectSSOServicesView',
  states: {
    SelectSSOServicesView: {
      // Each number starts with the PESEL, whatever the one before was proved with.
      entry: pesel,
      initial: 'Form',
      states: { Form: {} },
      on: {
        MSISDN: { target: 'AuthorizationSSOView', actions: assign({ authorizationServiceType: 'MSISDN' }) },
        Installments: {
          target: 'AddSSOInstallmentsView',
          actions: assign({ authorizationServiceType: 'INSTALLMENTS' }),
        },
        BACK: [
          { guard: 'shouldExitProcessImmediately', target: 'ExitProcess' },
          // Who can prove no number has no other way out.
          { target: '#OnboardingMachine.SessionEnd' },
        ],
      },
    },
    AddSSOInstallmentsView: installmentsForm,
    AuthorizationSSOView: {
      on: {
        VerifyMsisdn: 'VerifyMsisdnReceived',
        SwitchToZK5: { target: 'PukProcess', actions: puk },
        BACK: 'SelectSSOServicesView',
      },
    },
    PukProcess: {
      on: {
        VerifyMsisdn: 'VerifyMsisdnReceived',
        SwitchToRemindZK5: { target: 'RemindZK5', actions: zk5 },
        BACK: { target: 'AuthorizationSSOView', actions: pesel },
      },
    },
    RemindZK5: {
      on: {
        VerifyMsisdn: 'VerifyMsisdnReceived',
        SwitchToZK5: { target: 'PukProcess', actions: puk },
        BACK: { target: 'PukProcess', actions: puk },
      },
    },
    VerifyMsisdnReceived: verificationReply,
    VerificationRequired: {
      on: {
        MultipleVerificationMethodsEnabled: {
          target: 'OtpProcess',
          actions: { type: 'verifyWith', params: { ssoVerificationMode: 'multiple' } },
        },
        SingleVerificationMethodEnabled: {
          target: 'OtpProcess.OtpSSOView',
          actions: { type: 'verifyWith', params: { ssoVerificationMode: 'single' } },
        },
        SingleVerificationWithOneTimeOtpMethodEnabled: {
          target: 'OtpProcess.OtpSSOView',
          actions: { type: 'verifyWith', params: { ssoVerificationMode: 'single', isOneTimeOtp: true } },
        },
      },
    },
    OtpProcess: otpProcess,
    SSOZorvoCodeView: {
      initial: 'Initial',
      states: {
        Initial: { on: { SetInitialCode: { target: 'Confirmation', actions: 'keepInitialCode' } } },
        Confirmation: {
          on: {
            Success: '#OnboardingMachine.SSOAuthorizationProcess.SuccessSSOView',
            ZK5NotChanged: '#OnboardingMachine.SSOAuthorizationProcess.UnSuccessfulSSOView.NotChanged',
            BACK: 'Initial',
          },
        },
      },
    },
    UnSuccessfulSSOView: {
      initial: 'Blocked',
      states: { Blocked: {}, NotChanged: {} },
      on: { Exit: { target: '#OnboardingMachine.SSOAuthorizationProcess', reenter: true } },
    },
    SuccessSSOView: { on: { Exit: 'ExitProcess' } },
    ErrorSSoInstallmentView: { on: { CHAT: 'GenericWebView', BACK: 'SelectSSOServicesView' } },
    GenericWebView: { on: { BACK: 'ErrorSSoInstallmentView' } },
    // Help in the middle of the form: the customer goes on where they were, also when it could not be loaded.
    GenericInfoView: { on: { BACK: 'AddSSOInstallmentsView.Last' } },
    ExitProcess: { type: 'final' },
  },
  onDone: [
    { guard: 'shouldExitProcessImmediately', target: 'ExitProcess' },
    { guard: 'requireTrustedDeviceProcess', target: 'TrustedDevicesProcess' },
    { target: 'VerifyNotifications' },
  ],
});

import { onboardingSetup } from './onboardingSetup';
import { installmentsForm, otpProcess, verificationReply } from './ssoVerificationStates';

const { assign, createStateConfig } = onboardingSetup;
const pesel = { type: 'authorizeWith', params: 'PESEL' } as const;
const puk = { type: 'authorizeWith', params: 'PUK' } as const;
const zk5 = { type: 'authorizeWith', params: 'ZK5' } as const;

/** Tying a number or an instalment agreement to the customer's account. */
export const ssoAuthorization = createStateConfig({
  entry: pesel,
  initial: 'SelectSSOServicesView',
  states: {
    SelectSSOServicesView: {
      initial: 'Form',
      states: { Form: {} },
      on: {
        MSISDN: { target: 'AuthorizationSSOView', actions: assign({ authorizationServiceType: 'MSISDN' }) },
        Installments: {
          target: 'AddSSOInstallmentsView',
          actions: assign({ authorizationServiceType: 'INSTALLMENTS' }),
        },
        InfoView: 'GenericInfoView',
        BACK: { guard: 'shouldExitProcessImmediately', target: 'ExitProcess' },
      },
    },
    AddSSOInstallmentsView: installmentsForm,
    AuthorizationSSOView: {
      initial: 'Form',
      states: { Form: {}, Alert: {} },
      on: {
        VerifyMsisdn: 'VerifyMsisdnReceived',
        SwitchToZK5: { target: 'PukProcess', actions: puk },
        BACK: 'SelectSSOServicesView',
      },
    },
    PukProcess: {
      initial: 'Form',
      states: {
        Form: {
          on: {
            SwitchToRemindZK5: {
              target: '#OnboardingMachine.SSOAuthorizationProcess.RemindZK5',
              actions: zk5,
            },
            BACK: {
              target: '#OnboardingMachine.SSOAuthorizationProcess.AuthorizationSSOView',
              actions: pesel,
            },
          },
        },
        Alert: {},
      },
      on: { VerifyMsisdn: 'VerifyMsisdnReceived' },
    },
    RemindZK5: { on: { VerifyMsisdn: 'VerifyMsisdnReceived', BACK: { target: 'PukProcess', actions: puk } } },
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
    GenericInfoView: { on: { BACK: 'SelectSSOServicesView', DataLoadFailed: 'DataLoadErrorView' } },
    DataLoadErrorView: {},
    ExitProcess: { type: 'final' },
  },
  onDone: [
    { guard: 'shouldExitProcessImmediately', target: 'ExitProcess' },
    { guard: 'requireTrustedDeviceProcess', target: 'TrustedDevicesProcess' },
    { target: 'VerifyNotifications' },
  ],
});

import { onboardingSetup } from './onboardingSetup';

const { createStateConfig } = onboardingSetup;

/** The instalment agreement's form: first how to verify it, then its data. */
export const installmentsForm = createStateConfig({
  initial: 'Radio',
  states: {
    Radio: {
      on: { Next: 'Form', BACK: '#OnboardingMachine.SSOAuthorizationProcess.SelectSSOServicesView' },
    },
    Form: { on: { Next: '#OnboardingMachine.SSOAuthorizationProcess.OtpProcess', BACK: 'Radio' } },
  },
  on: {
    SetInstallmentsVerifyMethod: { target: '.Form', actions: 'keepInstallmentsVerifyMethod' },
    SetInstallmentsData: { actions: 'keepInstallmentsData' },
    SetSsoContactDataResponse: { actions: 'keepContactData' },
    InfoView: 'GenericInfoView',
    Success: 'SuccessSSOView',
    MissingEmail: 'ErrorSSoInstallmentView',
    Error: 'UnSuccessfulSSOView',
  },
});

/** Waiting for what the operator says of the number; the form stays. */
export const verificationReply = createStateConfig({
  on: {
    Success: { target: 'SuccessSSOView', actions: { type: 'authorizeWith', params: 'PESEL' } },
    RequireAdditionalVerification: 'VerificationRequired',
    ErrorWithAlert: [
      { guard: 'isPeselAuthorization', target: 'AuthorizationSSOView' },
      { guard: 'isPukAuthorization', target: 'PukProcess' },
      { target: 'RemindZK5' },
    ],
    Dismiss: 'AuthorizationSSOView',
    Error: 'UnSuccessfulSSOView',
    MissingEmail: 'ErrorSSoInstallmentView',
    SetSsoContactDataResponse: { actions: 'keepContactData' },
  },
});

/** Where the one-time code goes, and its entry. */
export const otpProcess = createStateConfig({
  initial: 'OtpSelectorView',
  states: {
    OtpSelectorView: {
      on: {
        Success: 'OtpSSOView',
        EmptyData: '#OnboardingMachine.SSOAuthorizationProcess.ErrorSSoInstallmentView',
        Error: [
          {
            guard: 'isInstallmentsAuthorizationServiceType',
            target: '#OnboardingMachine.SSOAuthorizationProcess.SelectSSOServicesView',
          },
          {
            guard: 'isPeselAuthorization',
            target: '#OnboardingMachine.SSOAuthorizationProcess.AuthorizationSSOView.Alert',
          },
          {
            guard: 'isPukAuthorization',
            target: '#OnboardingMachine.SSOAuthorizationProcess.PukProcess.Alert',
          },
          { target: '#OnboardingMachine.SSOAuthorizationProcess.UnSuccessfulSSOView' },
        ],
      },
    },
    OtpSSOView: { initial: 'Form', states: { Form: {} }, on: { Success: 'ExitProcess' } },
    ExitProcess: { type: 'final' },
  },
  on: {
    BACK: [
      { guard: 'isInstallmentsAuthorizationServiceType', target: 'SelectSSOServicesView' },
      { target: 'AuthorizationSSOView' },
    ],
  },
  onDone: [
    { guard: 'isPeselAuthorization', target: 'SuccessSSOView' },
    { guard: 'isPukAuthorization', target: 'SuccessSSOView' },
    { target: 'SSOZorvoCodeView' },
  ],
});

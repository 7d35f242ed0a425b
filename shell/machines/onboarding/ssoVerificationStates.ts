import { onboardingSetup } from './onboardingSetup';

const { createStateConfig } = onboardingSetup;

/** The number's form serves all three ways to prove it: back to the one that the customer is on. */
const numberForm = [
  { guard: 'isPeselAuthorization', target: 'AuthorizationSSOView' },
  { guard: 'isPukAuthorization', target: 'PukProcess' },
  { target: 'RemindZK5' },
] as const;

/** The instalment agreement's form: first how to verify it, then its data. */
export const installmentsForm = createStateConfig({
  initial: 'Radio',
  states: {
    Radio: { on: { BACK: '#OnboardingMachine.SSOAuthorizationProcess.SelectSSOServicesView' } },
    Form: { on: { Next: '#OnboardingMachine.SSOAuthorizationProcess.OtpProcess', BACK: 'Radio' } },
    Last: { type: 'history' },
  },
  on: {
    SetInstallmentsVerifyMethod: { target: '.Form', actions: 'keepInstallmentsVerifyMethod' },
    SetInstallmentsData: { actions: 'keepInstallmentsData' },
    SetSsoContactDataResponse: { actions: 'keepContactData' },
    InfoView: 'GenericInfoView',
    MissingEmail: 'ErrorSSoInstallmentView',
    Error: 'UnSuccessfulSSOView',
  },
});

/** Waiting for what the operator says of the number; the form stays. */
export const verificationReply = createStateConfig({
  // Of an earlier number, perhaps.
  entry: { type: 'verifyWith', params: { isOneTimeOtp: false } },
  on: {
    Success: { target: 'SuccessSSOView', actions: { type: 'authorizeWith', params: 'PESEL' } },
    RequireAdditionalVerification: 'VerificationRequired',
    ErrorWithAlert: numberForm,
    Dismiss: numberForm,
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
        Error: '#OnboardingMachine.SSOAuthorizationProcess.UnSuccessfulSSOView',
      },
    },
    OtpSSOView: { initial: 'Form', states: { Form: {} }, on: { Success: 'ExitProcess' } },
    ExitProcess: { type: 'final' },
  },
  on: {
    BACK: [
      { guard: 'isInstallmentsAuthorizationServiceType', target: 'SelectSSOServicesView' },
      ...numberForm,
    ],
  },
  onDone: [
    { guard: 'isPeselAuthorization', target: 'SuccessSSOView' },
    { guard: 'isPukAuthorization', target: 'SuccessSSOView' },
    { target: 'SSOZorvoCodeView' },
  ],
});

import { onboardingSetup } from './onboardingSetup';

const { createStateConfig } = onboardingSetup;

/** Who cannot prove a contact has no other way out. */
const leave = '#OnboardingMachine.SessionEnd';

/** The form stays while its request runs, and under an alert when it is refused: back leads on as from the form. */
const leaveForm = [
  { guard: 'shouldExitProcessImmediately', target: 'ExitProcess' },
  { target: leave },
] as const;

/** Making this device one that the account trusts. */
export const trustedDevices = createStateConfig({
  initial: 'TrustedDevicesGroup',
  states: {
    TrustedDevicesGroup: {
      on: {
        InitializeTrustedDeviceProcess: 'TrustedDeviceAuthorizationView',
        InitializeNewDeviceProcess: 'NewTrustedDeviceAuthorizationView',
        InitializeTwoStepProcess: 'TrustedDeviceTwoStepVerificationView',
      },
    },
    TrustedDeviceAuthorizationView: { on: { Next: 'VerifyContactResponse', BACK: leave } },
    VerifyContactResponse: {
      on: { SendOtp: 'OtpResultResponse', Error: 'TrustedDeviceAuthorizationView', BACK: leave },
    },
    OtpResultResponse: {
      on: {
        Success: 'TrustedDeviceResultView',
        OtpVerificationRequired: 'TrustedDeviceOtpView',
        Error: 'TrustedDeviceResultView.Error',
        BACK: leaveForm,
      },
    },
    NewTrustedDeviceAuthorizationView: {
      on: { SendOtp: 'SendOtpResponse', Error: 'TrustedDeviceResultView.Error', BACK: leave },
    },
    TrustedDeviceTwoStepVerificationView: { on: { SendOtp: 'SendOtpResponse', BACK: 'ExitProcess' } },
    SendOtpResponse: {
      on: { Success: 'TrustedDeviceOtpView', Error: 'TrustedDeviceResultView.Error', BACK: leaveForm },
    },
    TrustedDeviceOtpView: {
      on: {
        Success: 'TrustedDeviceResultView',
        Error: 'TrustedDeviceResultView.Error',
        BACK: 'TrustedDevicesGroup',
      },
    },
    TrustedDeviceResultView: {
      initial: 'Success',
      states: {
        Success: { on: { Complete: '#OnboardingMachine.TrustedDevicesProcess.ExitProcess' } },
        Error: {
          on: {
            Restart: '#OnboardingMachine.TrustedDevicesProcess.TrustedDevicesGroup',
            // The proof was taken after all: only its answer was lost.
            Complete: '#OnboardingMachine.TrustedDevicesProcess.ExitProcess',
          },
        },
      },
    },
    ExitProcess: { type: 'final' },
  },
  onDone: [
    { guard: 'shouldExitProcessImmediately', target: 'ExitProcess' },
    { target: 'VerifyNotifications' },
  ],
});

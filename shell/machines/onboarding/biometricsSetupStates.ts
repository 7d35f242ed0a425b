import { onboardingSetup } from './onboardingSetup';

/** A PIN or biometrics for later sign-ins. */
export const biometricsSetup = onboardingSetup.createStateConfig({
  initial: 'BiometricsInfoView',
  states: {
    BiometricsInfoView: {
      on: { ConfigurePin: 'PinSetupView', ConfigureBiometrics: 'BiometricsSetupView', Skip: 'ExitProcess' },
    },
    PinSetupView: { on: { InitialPinSet: 'PinSetupConfirmView', BACK: 'BiometricsInfoView' } },
    PinSetupConfirmView: { on: { SetupSuccess: 'BiometricsResultView', BACK: 'PinSetupView' } },
    BiometricsSetupView: { on: { SetupSuccess: 'BiometricsResultView', BACK: 'ExitProcess' } },
    BiometricsResultView: { on: { Complete: 'ExitProcess' } },
    ExitProcess: { type: 'final' },
  },
  onDone: [
    { guard: 'requireSSOAuthorizationProcess', target: 'SSOAuthorizationProcess' },
    { guard: 'requireTrustedDeviceProcess', target: 'TrustedDevicesProcess' },
    { guard: 'shouldExitProcessImmediately', target: 'ExitProcess' },
    { target: 'VerifyNotifications' },
  ],
});

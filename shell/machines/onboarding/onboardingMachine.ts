/*
 * Joins the separately written processes into one machine and decides which of them a customer
 * passes through. LoadSetupConditions fills the context, Initialize picks the first required
 * process, and the onDone of each process picks a later one or leaves. Final states tell the owner
 * of the flow where to go next.
 */
import { biometricsSetup } from './biometricsSetupStates';
import { initialOnboardingContext, onboardingSetup } from './onboardingSetup';
import { ssoAuthorization } from './ssoAuthorizationStates';
import { trustedDevices } from './trustedDevicesStates';

/**
 * Adds the service's name to the shared table of types, which lets useOnboardingActor infer this
 * machine's states and events.
 */
declare module '../flowMachines' {
  interface FlowMachines {
    setupService: typeof onboardingMachine;
  }
}

/**
 * The first guard that passes wins, so the order here is the order of the processes. With a PIN
 * and a device both required, BiometricsSetupGroup comes first and its own onDone leads on to the
 * device.
 */
const afterRegulations = [
  { guard: 'requireBiometricsProcess', target: 'BiometricsSetupGroup' },
  { guard: 'requireSSOAuthorizationProcess', target: 'SSOAuthorizationProcess' },
  { guard: 'requireTrustedDeviceProcess', target: 'TrustedDevicesProcess' },
  { target: 'VerifyNotifications' },
] as const;

/** The steps between sign-in and the home screen; each runs only when it is needed. */
export const onboardingMachine = onboardingSetup.createMachine({
  id: 'OnboardingMachine',
  context: initialOnboardingContext,
  initial: 'AuthenticatedNavigator',
  states: {
    AuthenticatedNavigator: {
      on: {
        LoadSetupConditions: { target: 'SetupConditionsLoaded', actions: 'keepConditions' },
        DataLoadFailed: 'DataLoadErrorView',
      },
    },
    SetupConditionsLoaded: {
      on: { Initialize: [{ guard: 'requireRegulations', target: 'RegulationsView' }, ...afterRegulations] },
    },
    RegulationsView: { on: { Next: afterRegulations, DataLoadFailed: 'DataLoadErrorView' } },
    BiometricsSetupGroup: biometricsSetup,
    SSOAuthorizationProcess: ssoAuthorization,
    TrustedDevicesProcess: trustedDevices,
    VerifyNotifications: {
      invoke: {
        src: 'verifyShowNotificationView',
        onDone: [
          { guard: 'isAndroid13OrAboveOrNotificationsDisabled', target: 'EnableNotificationOnStartView' },
          { target: 'AuthenticatedHomeView' },
        ],
        onError: 'AuthenticatedHomeView',
      },
    },
    EnableNotificationOnStartView: { on: { Next: 'AuthenticatedHomeView' } },
    AuthenticatedHomeView: { type: 'final' },
    DataLoadErrorView: { type: 'final' },
    ExitProcess: { type: 'final' },
    /** The customer goes back to the sign-in. */
    SessionEnd: { type: 'final' },
  },
});

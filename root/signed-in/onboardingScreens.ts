/*
 * Maps states of the onboarding machine to routes with their parameters. The lookup walks the
 * table from the top and gives the first row whose path matches the current state.
 */
import type { FlowPath, FlowState, onboardingMachine } from '@/shell/machines';
import type { RouteTarget } from '@/shell/navigation';

type Machine = typeof onboardingMachine;

/**
 * Parent states of the machine, used as prefixes: biometrics with PinSetupView gives the path
 * BiometricsSetupGroup.PinSetupView.
 */
const biometrics = 'BiometricsSetupGroup';
const authorisation = 'SSOAuthorizationProcess';
const device = 'TrustedDevicesProcess';

/** The screen of each state; the first that is active holds. In every other state the screen stays. */
const screens: [FlowPath<Machine>, RouteTarget][] = [
  ['RegulationsView', ['RegulationsView']],
  [`${biometrics}.BiometricsInfoView`, ['BiometricsInfoView']],
  [`${biometrics}.PinSetupView`, ['PinSetupView']],
  [`${biometrics}.BiometricsSetupView`, ['BiometricsSetupView']],
  [`${biometrics}.PinSetupConfirmView`, ['PinSetupConfirmView']],
  [`${biometrics}.BiometricsResultView`, ['BiometricsResultView']],
  [`${authorisation}.SelectSSOServicesView`, ['SelectSSOServicesView']],
  [`${authorisation}.AuthorizationSSOView`, ['AuthorizationSSOView']],
  [`${authorisation}.AddSSOInstallmentsView`, ['AddSSOInstallmentsView']],
  [`${authorisation}.ErrorSSoInstallmentView`, ['ErrorSSoInstallmentView']],
  [`${authorisation}.OtpProcess.OtpSSOView.Form`, ['OtpSSOView']],
  [`${authorisation}.UnSuccessfulSSOView.Blocked`, ['UnSuccessfulSSOView', { status: 'BLOCKED' }]],
  [`${authorisation}.UnSuccessfulSSOView.NotChanged`, ['UnSuccessfulSSOView', { status: 'NOT_CHANGED' }]],
  [`${authorisation}.OtpProcess.OtpSelectorView`, ['OtpSelectorView']],
  [`${authorisation}.SuccessSSOView`, ['SuccessSSOView']],
  [`${authorisation}.SSOZorvoCodeView`, ['SSOZorvoCodeView']],
  [`${authorisation}.DataLoadErrorView`, ['DataLoadErrorView']],
  [`${device}.TrustedDeviceAuthorizationView`, ['TrustedDeviceAuthorizationView']],
  [`${device}.NewTrustedDeviceAuthorizationView`, ['NewTrustedDeviceAuthorizationView']],
  [`${device}.TrustedDeviceTwoStepVerificationView`, ['TrustedDeviceTwoStepVerificationView']],
  [`${device}.TrustedDeviceOtpView`, ['TrustedDeviceOtpView']],
  [`${device}.TrustedDeviceResultView.Success`, ['TrustedDeviceResultView', { success: true }]],
  [`${device}.TrustedDeviceResultView.Error`, ['TrustedDeviceResultView', { success: false }]],
  ['EnableNotificationOnStartView', ['EnableNotificationOnStartView']],
  ['DataLoadErrorView', ['DataLoadErrorView']],
  ['AuthenticatedHomeView', ['AuthenticatedHomeView']],
];

/**
 * A parent path also matches while one of its children is active, so a broad path placed above a
 * narrower one would hide it. No match gives undefined, and useOnboardingSteps then leaves the
 * screen alone. That hook compares targets by identity, so rows must stay module constants: the
 * same row twice changes nothing, while going from TrustedDeviceResultView.Success to .Error
 * replaces the screen, although the route name is the same.
 */
export const screenOfStep = (state: FlowState<Machine>) => screens.find(([path]) => state.matches(path))?.[1];

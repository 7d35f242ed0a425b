/*
 * Maps each step of the onboarding machine to the route that shows it, so that the machine knows
 * steps and the navigator knows routes. A step is written as the path of its nested states, joined
 * by dots. screenOfStep has an entry for every step, and undefined there means that no screen
 * opens. pageOfStep adds the two steps that lay a page over the current screen; in screenOfStep
 * these same steps are undefined, so the screen below is left alone. Both tables are built once,
 * when the module is first evaluated, including the translated title and the address made from the
 * settings.
 */
import { t } from '@/core/i18n';
import { settings } from '@/core/settings';

import type { FlowStep, onboardingMachine } from '../machines';
import type { RouteTarget } from '../navigation/routes';

/**
 * Taken from the machine's type, so a state that is added or renamed there shows up as a type
 * error in the table below until it has its entry.
 */
type Step = FlowStep<typeof onboardingMachine>;

/** One form, on which the customer may change the way to prove a number. */
const numberForm: RouteTarget = ['AuthorizationSSOView'];

/** For a step without a screen of its own: whatever shows stays. */
const stays = undefined;

/**
 * Several steps may share a route. The Radio and Form steps of AddSSOInstallmentsView both name
 * that one screen, and three steps share the very same numberForm array. Where the screen must
 * know which step it shows, the parameters tell: TrustedDeviceResultView.Success and
 * TrustedDeviceResultView.Error open one route, with success true or false. A step that is to open
 * nothing still needs its entry, since Record demands every key, whereas pageOfStep may leave
 * steps out.
 */
export const screenOfStep: Record<Step, RouteTarget | undefined> = {
  AuthenticatedNavigator: stays,
  SetupConditionsLoaded: stays,
  RegulationsView: ['RegulationsView'],
  'BiometricsSetupGroup.BiometricsInfoView': ['BiometricsInfoView'],
  'BiometricsSetupGroup.PinSetupView': ['PinSetupView'],
  'BiometricsSetupGroup.BiometricsSetupView': ['BiometricsSetupView'],
  'BiometricsSetupGroup.PinSetupConfirmView': ['PinSetupConfirmView'],
  'BiometricsSetupGroup.BiometricsResultView': ['BiometricsResultView'],
  'BiometricsSetupGroup.ExitProcess': stays,
  'SSOAuthorizationProcess.SelectSSOServicesView.Form': ['SelectSSOServicesView'],
  'SSOAuthorizationProcess.AuthorizationSSOView': numberForm,
  'SSOAuthorizationProcess.PukProcess': numberForm,
  'SSOAuthorizationProcess.RemindZK5': numberForm,
  'SSOAuthorizationProcess.VerifyMsisdnReceived': stays,
  'SSOAuthorizationProcess.VerificationRequired': stays,
  'SSOAuthorizationProcess.AddSSOInstallmentsView.Radio': ['AddSSOInstallmentsView'],
  'SSOAuthorizationProcess.AddSSOInstallmentsView.Form': ['AddSSOInstallmentsView'],
  'SSOAuthorizationProcess.ErrorSSoInstallmentView': ['ErrorSSoInstallmentView'],
  'SSOAuthorizationProcess.OtpProcess.OtpSelectorView': ['OtpSelectorView'],
  'SSOAuthorizationProcess.OtpProcess.OtpSSOView.Form': ['OtpSSOView'],
  'SSOAuthorizationProcess.OtpProcess.ExitProcess': stays,
  'SSOAuthorizationProcess.UnSuccessfulSSOView.Blocked': ['UnSuccessfulSSOView', { status: 'BLOCKED' }],
  'SSOAuthorizationProcess.UnSuccessfulSSOView.NotChanged': [
    'UnSuccessfulSSOView',
    { status: 'NOT_CHANGED' },
  ],
  'SSOAuthorizationProcess.SuccessSSOView': ['SuccessSSOView'],
  'SSOAuthorizationProcess.SSOZorvoCodeView.Initial': ['SSOZorvoCodeView'],
  'SSOAuthorizationProcess.SSOZorvoCodeView.Confirmation': ['SSOZorvoCodeView'],
  'SSOAuthorizationProcess.GenericInfoView': stays,
  'SSOAuthorizationProcess.GenericWebView': stays,
  'SSOAuthorizationProcess.ExitProcess': stays,
  'TrustedDevicesProcess.TrustedDevicesGroup': stays,
  'TrustedDevicesProcess.TrustedDeviceAuthorizationView': ['TrustedDeviceAuthorizationView'],
  'TrustedDevicesProcess.VerifyContactResponse': stays,
  'TrustedDevicesProcess.OtpResultResponse': stays,
  'TrustedDevicesProcess.SendOtpResponse': stays,
  'TrustedDevicesProcess.NewTrustedDeviceAuthorizationView': ['NewTrustedDeviceAuthorizationView'],
  'TrustedDevicesProcess.TrustedDeviceTwoStepVerificationView': ['TrustedDeviceTwoStepVerificationView'],
  'TrustedDevicesProcess.TrustedDeviceOtpView': ['TrustedDeviceOtpView'],
  'TrustedDevicesProcess.TrustedDeviceResultView.Success': ['TrustedDeviceResultView', { success: true }],
  'TrustedDevicesProcess.TrustedDeviceResultView.Error': ['TrustedDeviceResultView', { success: false }],
  'TrustedDevicesProcess.ExitProcess': stays,
  VerifyNotifications: stays,
  EnableNotificationOnStartView: ['EnableNotificationOnStartView'],
  DataLoadErrorView: ['DataLoadErrorView'],
  AuthenticatedHomeView: ['AuthenticatedHomeView'],
  ExitProcess: stays,
  SessionEnd: stays,
};

/** Pages that open on top of a screen. The step lasts until the customer closes its page. */
export const pageOfStep: { [S in Step]?: RouteTarget } = {
  'SSOAuthorizationProcess.GenericInfoView': [
    'GenericInfoView',
    { contentId: 'account-info-help', title: t('SsoGenericInfoView:Title') },
  ],
  'SSOAuthorizationProcess.GenericWebView': [
    'GenericWebView',
    {
      url: `${settings.contactCentreUrl}/widget/webview/ssotarvik/`,
      callbackUrl: '#close',
      closeOnCallback: true,
    },
  ],
};

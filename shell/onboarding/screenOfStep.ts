import { t } from '@/core/i18n';
import { settings } from '@/core/settings';

import type { FlowPath, FlowState, onboardingMachine } from '../machines';
import type { RouteTarget } from '../navigation/routes';

type Machine = typeof onboardingMachine;

const biometrics = 'BiometricsSetupGroup';
const authorisation = 'SSOAuthorizationProcess';
const device = 'TrustedDevicesProcess';

/** One form, on which the customer may change the way to prove a number. */
const numberForm: RouteTarget = ['AuthorizationSSOView'];

/** The screen of each state; the first that is active holds. In every other state the screen stays. */
const screens: [FlowPath<Machine>, RouteTarget][] = [
  ['RegulationsView', ['RegulationsView']],
  [`${biometrics}.BiometricsInfoView`, ['BiometricsInfoView']],
  [`${biometrics}.PinSetupView`, ['PinSetupView']],
  [`${biometrics}.BiometricsSetupView`, ['BiometricsSetupView']],
  [`${biometrics}.PinSetupConfirmView`, ['PinSetupConfirmView']],
  [`${biometrics}.BiometricsResultView`, ['BiometricsResultView']],
  [`${authorisation}.SelectSSOServicesView`, ['SelectSSOServicesView']],
  [`${authorisation}.AuthorizationSSOView`, numberForm],
  [`${authorisation}.PukProcess`, numberForm],
  [`${authorisation}.RemindZK5`, numberForm],
  [`${authorisation}.AddSSOInstallmentsView.Radio`, ['AddSSOInstallmentsView']],
  [`${authorisation}.AddSSOInstallmentsView.Form`, ['AddSSOInstallmentsView']],
  [`${authorisation}.ErrorSSoInstallmentView`, ['ErrorSSoInstallmentView']],
  [`${authorisation}.OtpProcess.OtpSSOView.Form`, ['OtpSSOView']],
  [`${authorisation}.UnSuccessfulSSOView.Blocked`, ['UnSuccessfulSSOView', { status: 'BLOCKED' }]],
  [`${authorisation}.UnSuccessfulSSOView.NotChanged`, ['UnSuccessfulSSOView', { status: 'NOT_CHANGED' }]],
  [`${authorisation}.OtpProcess.OtpSelectorView`, ['OtpSelectorView']],
  [`${authorisation}.SuccessSSOView`, ['SuccessSSOView']],
  [`${authorisation}.SSOZorvoCodeView.Initial`, ['SSOZorvoCodeView']],
  [`${authorisation}.SSOZorvoCodeView.Confirmation`, ['SSOZorvoCodeView']],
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

/** Pages that open on top of a screen. The state lasts until the customer closes its page. */
const pages: [FlowPath<Machine>, RouteTarget][] = [
  [
    `${authorisation}.GenericInfoView`,
    ['GenericInfoView', { contentId: 'account-info-help', title: t('SsoGenericInfoView:Title') }],
  ],
  [
    `${authorisation}.GenericWebView`,
    [
      'GenericWebView',
      {
        url: `${settings.contactCentreUrl}/widget/webview/ssotarvik/`,
        callbackUrl: '#close',
        closeOnCallback: true,
      },
    ],
  ],
];

const find = (table: [FlowPath<Machine>, RouteTarget][]) => (state: FlowState<Machine>) =>
  table.find(([path]) => state.matches(path))?.[1];

export const screenOfStep = find(screens);
export const pageOfStep = find(pages);

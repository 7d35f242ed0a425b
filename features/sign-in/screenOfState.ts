import type { FlowPath, FlowState } from '@/shell/machines';
import type { RouteName, RouteTarget } from '@/shell/navigation';

import type { loginNavigatorMachine } from './machines/loginMachine';

type LoginMachine = typeof loginNavigatorMachine;

const registration = 'RegisterAccountNavigator';
const reset = 'ForgotPasswordNavigator';

/** The screen of each state; the first that is active holds. */
const screens: [FlowPath<LoginMachine>, RouteTarget][] = [
  ['UserTypeSelectionView', ['UserTypeSelectionView']],
  ['AutomaticLoginView', ['AutomaticLoginView']],
  ['AutomaticLoginWifiEnabledView', ['AutomaticLoginWifiEnabledView']],
  ['AccountBenefitsView', ['AccountBenefitsView']],
  ['PinLoginView', ['PinLoginView']],
  ['BiometricsLoginView', ['BiometricsLoginView']],
  ['NoInternetConnectionView', ['NoInternetConnectionView']],
  ['InvalidApplicationView', ['InvalidApplicationView']],
  ['SSOZorvoCodeView', ['SSOZorvoCodeView']],
  ['ZK5ChangeResultView', ['ZK5ChangeResultView']],
  ['ZK4OtpVerificationView', ['ZK4OtpVerificationView']],
  ['EPasswordSetupView', ['EPasswordSetupView']],
  ['EPasswordResultView.Success', ['EPasswordResultView', { success: true }]],
  ['EPasswordResultView.Error', ['EPasswordResultView', { success: false }]],
  [`${registration}.RegisterAccountInfoView`, ['RegisterAccountInfoView']],
  [`${registration}.RegisterAccountView`, ['RegisterAccountView']],
  [`${registration}.RegisterAccountConfirmConsentsView`, ['RegisterAccountConfirmConsentsView']],
  [`${registration}.RegisterAccountEmailSent`, ['RegisterAccountEmailSent']],
  [`${registration}.RegisterAccountResultView`, ['RegisterAccountResultView']],
  [`${registration}.RegisterAccountCodeExpired`, ['RegisterAccountCodeExpired']],
  // The login stack has no such screen: the root's takes the place of the whole sign-in.
  [`${registration}.DataLoadErrorView`, ['DataLoadErrorView']],
  [`${reset}.ForgotPasswordView`, ['ForgotPasswordView']],
  [`${reset}.SendEmailSuccessView`, ['SendEmailSuccessView']],
  [`${reset}.ForgotPasswordOtpCodeView`, ['ForgotPasswordOtpCodeView']],
  [`${reset}.NewPasswordView`, ['NewPasswordView']],
  [`${reset}.NewPasswordSuccessView`, ['NewPasswordSuccessView']],
  [`${reset}.NewPasswordErrorView`, ['NewPasswordErrorView']],
  [`${reset}.LinkExpiredView`, ['LinkExpiredView']],
];

/** The screen that a state asks for. In a state without one, whatever shows stays. */
export function screenOfState(state: FlowState<LoginMachine>, shown?: RouteName): RouteTarget | undefined {
  if (state.matches('SSOLoginView.Form') || state.matches('SSOLoginView.FormConnector')) {
    // What the customer has typed stays.
    return shown === 'SSOLoginView' ? undefined : ['SSOLoginView'];
  }
  if (state.matches(`${registration}.RegisterAccountOtpView`)) {
    return ['RegisterAccountOtpView', { isLoginFlow: state.context.loginFlow }];
  }
  return screens.find(([path]) => state.matches(path))?.[1];
}

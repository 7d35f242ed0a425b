/*
 * Translates a state of the login machine into the route to show, without navigating itself. The
 * step picks an entry from a table, and the context supplies the one route parameter that is not
 * fixed. An undefined result tells the caller to leave the screen alone, either because the step
 * has no screen or because the sign-in form is already there. The same state can therefore give a
 * different answer depending on the shown route.
 */
import type { FlowState, FlowStep } from '@/shell/machines';
import type { RouteName, RouteTarget } from '@/shell/navigation';

import type { loginNavigatorMachine } from './machines/loginMachine';

/**
 * The machine is imported as a type only, so this module does not load it at run time.
 */
type LoginMachine = typeof loginNavigatorMachine;
type LoginState = FlowState<LoginMachine>;

/** For a state without a screen of its own: whatever shows stays. */
const stays = undefined;

/**
 * The table is a function because the target of RegisterAccountOtpView carries loginFlow from the
 * context. Its Record type asks for an entry for every step: a step added to the machine fails the
 * type check until it gets a route or stays. Several steps may share a route, as the three of
 * ZK5ChangeResultView do.
 */
const screens = ({
  loginFlow,
}: LoginState['context']): Record<FlowStep<LoginMachine>, RouteTarget | undefined> => ({
  LoginNavigator: stays,
  UserTypeSelectionView: ['UserTypeSelectionView'],
  AutomaticLoginView: ['AutomaticLoginView'],
  AutomaticLoginWifiEnabledView: ['AutomaticLoginWifiEnabledView'],
  AccountBenefitsView: ['AccountBenefitsView'],
  'SSOLoginView.Form': ['SSOLoginView'],
  'SSOLoginView.FormConnector': ['SSOLoginView'],
  'SSOLoginView.InvalidClientAlert': stays,
  'SSOLoginView.CredentialsIncorrectAlert': stays,
  'SSOLoginView.OtherErrorAlert': stays,
  'SSOLoginView.AccessDeniedAlert': stays,
  'SSOLoginView.TooManyRequestsAlert': stays,
  'SSOLoginView.DefaultErrorAlert': stays,
  'SSOLoginView.AccountLockedErrorAlert': stays,
  PinLoginView: ['PinLoginView'],
  BiometricsLoginView: ['BiometricsLoginView'],
  LoginReceived: stays,
  Authenticated: stays,
  NoInternetConnectionView: ['NoInternetConnectionView'],
  InvalidApplicationView: ['InvalidApplicationView'],
  'SSOZorvoCodeView.Initial': ['SSOZorvoCodeView'],
  'SSOZorvoCodeView.Confirmation': ['SSOZorvoCodeView'],
  'ZK5ChangeResultView.Success': ['ZK5ChangeResultView'],
  'ZK5ChangeResultView.Blockade': ['ZK5ChangeResultView'],
  'ZK5ChangeResultView.Error': ['ZK5ChangeResultView'],
  ZK4OtpVerificationView: ['ZK4OtpVerificationView'],
  EPasswordSetupView: ['EPasswordSetupView'],
  'EPasswordResultView.Success': ['EPasswordResultView', { success: true }],
  'EPasswordResultView.Error': ['EPasswordResultView', { success: false }],
  'RegisterAccountNavigator.RegisterAccountInfoView': ['RegisterAccountInfoView'],
  'RegisterAccountNavigator.RegisterAccountView': ['RegisterAccountView'],
  'RegisterAccountNavigator.RegisterAccountConfirmConsentsView': ['RegisterAccountConfirmConsentsView'],
  'RegisterAccountNavigator.RegisterAccountEmailSent': ['RegisterAccountEmailSent'],
  'RegisterAccountNavigator.RegisterAccountOtpView': ['RegisterAccountOtpView', { isLoginFlow: loginFlow }],
  'RegisterAccountNavigator.RegisterAccountResultView': ['RegisterAccountResultView'],
  'RegisterAccountNavigator.RegisterAccountCodeExpired': ['RegisterAccountCodeExpired'],
  // The login stack has no such screen: the root's takes the place of the whole sign-in.
  'RegisterAccountNavigator.DataLoadErrorView': ['DataLoadErrorView'],
  'RegisterAccountNavigator.ExitRegistrationProcess': stays,
  'ForgotPasswordNavigator.ForgotPasswordView': ['ForgotPasswordView'],
  'ForgotPasswordNavigator.SendEmailSuccessView': ['SendEmailSuccessView'],
  'ForgotPasswordNavigator.ForgotPasswordOtpCodeView': ['ForgotPasswordOtpCodeView'],
  'ForgotPasswordNavigator.NewPasswordView': ['NewPasswordView'],
  'ForgotPasswordNavigator.NewPasswordSuccessView': ['NewPasswordSuccessView'],
  'ForgotPasswordNavigator.NewPasswordErrorView': ['NewPasswordErrorView'],
  'ForgotPasswordNavigator.LinkExpiredView': ['LinkExpiredView'],
});

/** The screen that a state asks for. In a state without one, whatever shows stays. */
export function screenOfState({ step, context }: LoginState, shown?: RouteName): RouteTarget | undefined {
  // For example, the step SSOLoginView.Form gives no target while SSOLoginView is shown, but gives
  // ['SSOLoginView'] when ZK5ChangeResultView is shown or when no route is passed.
  const target = screens(context)[step];
  // Only the form is spared. For any other route the target is returned even if that route is
  // already shown, and useLoginSteps then replaces the screen, which lets new parameters such as
  // success reach it.
  const isFormShown = shown === 'SSOLoginView' && target?.[0] === shown;
  // What the customer has typed stays.
  return isFormShown ? undefined : target;
}

import { loginSetup } from './loginSetup';

const { assign, createStateConfig } = loginSetup;

const alert = { on: { Dismiss: 'FormConnector' } };

/** The account login form, and the alerts that a refusal raises over it. */
export const accountLogin = createStateConfig({
  // From here on the mobile network is not the way in, also after a lost connection.
  entry: assign({ isAutomatic: false }),
  initial: 'Form',
  states: {
    Form: {},
    /** The same form, where no quicker way is offered: the customer has closed an alert over it, or wants it. */
    FormConnector: {},
    InvalidClientAlert: alert,
    CredentialsIncorrectAlert: alert,
    OtherErrorAlert: alert,
    AccessDeniedAlert: alert,
    TooManyRequestsAlert: alert,
    DefaultErrorAlert: alert,
    AccountLockedErrorAlert: alert,
  },
  on: {
    TryLogin: 'LoginReceived',
    PinEnabled: { target: 'PinLoginView', actions: assign({ isPinEnabled: true }) },
    BiometricEnabled: { target: 'BiometricsLoginView', actions: assign({ isBiometricEnabled: true }) },
    NetworkUnreachable: 'NoInternetConnectionView',
    CreateNewAccount: 'RegisterAccountNavigator',
    RemindPassword: { target: 'ForgotPasswordNavigator', actions: 'keepEmail' },
  },
});

/** A token request is under way; the screen that started it stays. */
export const loginReceived = createStateConfig({
  on: {
    LoginSuccess: 'Authenticated',
    account_without_prepaid_subscriptions: 'InvalidApplicationView',
    account_inactive: {
      target: 'RegisterAccountNavigator.RegisterAccountOtpView',
      actions: assign({ loginFlow: true }),
    },
    password_locked: 'ZK5ChangeResultView.Blockade',
    zk5_blocked: 'ZK5ChangeResultView.Blockade',
    zk5_expired: 'SSOZorvoCodeView',
    password_set_required: 'SSOZorvoCodeView',
    password_change_required: 'EPasswordSetupView',
    otp_verification_needed: 'ZK4OtpVerificationView',
    invalid_client: 'SSOLoginView.InvalidClientAlert',
    credentials_incorrect: 'SSOLoginView.CredentialsIncorrectAlert',
    access_denied: 'SSOLoginView.AccessDeniedAlert',
    account_locked: 'SSOLoginView.AccountLockedErrorAlert',
    too_many_requests: 'SSOLoginView.TooManyRequestsAlert',
    too_many_requests_login: 'SSOLoginView.TooManyRequestsAlert',
    default_error: 'SSOLoginView.DefaultErrorAlert',
    other_error: 'SSOLoginView.OtherErrorAlert',
    NetworkUnreachable: 'NoInternetConnectionView',
  },
});

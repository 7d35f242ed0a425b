import { assign, setup } from 'xstate';

export interface LoginMachineContext {
  isPinEnabled?: boolean;
  isBiometricEnabled?: boolean;
  /** The mobile network was to sign the customer in, who may have no other way. */
  isAutomatic?: boolean;
  /** What the password reset starts with. */
  email?: string;
  /** The activation code was asked for by a refused sign-in, not by a registration. */
  loginFlow?: boolean;
  otpBlocked?: boolean;
  /** The first entry of a new customer code, for comparison with the second. */
  zk5?: string;
}

/** Refusals of a token request, under the codes that the operator gives them. */
export type LoginOutcome =
  | 'LoginSuccess'
  | 'account_without_prepaid_subscriptions'
  | 'account_inactive'
  | 'password_locked'
  | 'zk5_blocked'
  | 'zk5_expired'
  | 'password_set_required'
  | 'password_change_required'
  | 'otp_verification_needed'
  | 'invalid_client'
  | 'credentials_incorrect'
  | 'access_denied'
  | 'account_locked'
  | 'too_many_requests'
  | 'too_many_requests_login'
  | 'default_error'
  | 'other_error';

type LoginStep =
  | 'AutomaticLoginAllowed'
  | 'AutomaticLoginDisabled'
  | 'AutomaticLoginFailed'
  | 'WifiEnabled'
  | 'RetryAutomaticLogin'
  | 'NetworkUnreachable'
  | 'Refresh'
  | 'ToLoginForm'
  | 'ShowUserTypeSelection'
  | 'ShowBenefits'
  | 'LoginViaSSO'
  | 'TryLogin'
  | 'Dismiss'
  | 'BACK'
  | 'PinEnabled'
  | 'PinLoginFailed'
  | 'BiometricEnabled'
  | 'BiometricLoginFailed'
  | 'ZK5ResetSuccessful'
  | 'ZK5ResetError'
  | 'EPasswordSetupSuccess'
  | 'EPasswordSetupError';

type RegistrationStep =
  | 'RegisterAccount'
  | 'RegisterAccountSSO'
  | 'CreateNewAccount'
  | 'RegistrationValidationSuccess'
  | 'ConsentsMutationSuccess'
  | 'DataLoadFailed'
  | 'ConfirmRegistration'
  | 'RegistrationSuccess'
  | 'RetryRegister'
  | 'CodeExpired'
  | 'OtpRequired'
  | 'OtpExpired'
  | 'OtpBlocked'
  | 'ResetOtp';

type PasswordResetStep =
  | 'ForgotPassword'
  | 'EmailSent'
  | 'ExpiredLink'
  | 'Register'
  | 'StartChangePassword'
  | 'OtpValid'
  | 'EnterEmail'
  | 'PasswordChangeSuccessful'
  | 'PasswordChangeFailure';

export type LoginEvent =
  | { type: LoginOutcome }
  | { type: LoginStep }
  | { type: RegistrationStep }
  | { type: PasswordResetStep }
  | { type: 'RemindPassword'; email?: string }
  | { type: 'SetInitialCode'; zk5: string };

export const loginSetup = setup({
  types: { context: {} as LoginMachineContext, events: {} as LoginEvent },
  actions: {
    keepInitialCode: assign({
      zk5: ({ event }) => (event.type === 'SetInitialCode' ? event.zk5 : undefined),
    }),
    forget: assign({
      isPinEnabled: undefined,
      isBiometricEnabled: undefined,
      isAutomatic: undefined,
      email: undefined,
      loginFlow: undefined,
      otpBlocked: undefined,
      zk5: undefined,
    }),
    keepEmail: assign({ email: ({ event }) => (event.type === 'RemindPassword' ? event.email : undefined) }),
  },
  guards: {
    isPinEnabled: ({ context }) => Boolean(context.isPinEnabled),
    isBiometricEnabled: ({ context }) => Boolean(context.isBiometricEnabled),
    isAutomatic: ({ context }) => Boolean(context.isAutomatic),
    isLoginFlow: ({ context }) => Boolean(context.loginFlow),
    isOtpBlocked: ({ context }) => Boolean(context.otpBlocked),
  },
});

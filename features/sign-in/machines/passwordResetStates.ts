import { loginSetup } from './loginSetup';

const toLogin = '#SSOLoginMachine.SSOLoginView';

/** A forgotten password: the code from the e-mail, the new password, the result. */
export const passwordResetStates = loginSetup.createStateConfig({
  initial: 'ForgotPasswordView',
  states: {
    ForgotPasswordView: {
      on: {
        EmailSent: 'SendEmailSuccessView',
        OtpRequired: 'ForgotPasswordOtpCodeView',
        ExpiredLink: 'LinkExpiredView',
        Register: '#SSOLoginMachine.RegisterAccountNavigator.RegisterAccountInfoView',
        BACK: toLogin,
      },
    },
    SendEmailSuccessView: {
      on: { StartChangePassword: 'ForgotPasswordOtpCodeView', BACK: 'ForgotPasswordView' },
    },
    ForgotPasswordOtpCodeView: {
      on: {
        OtpValid: 'NewPasswordView',
        EnterEmail: 'ForgotPasswordView',
        Dismiss: toLogin,
        BACK: 'SendEmailSuccessView',
      },
    },
    NewPasswordView: {
      on: {
        PasswordChangeSuccessful: 'NewPasswordSuccessView',
        PasswordChangeFailure: 'NewPasswordErrorView',
        BACK: 'ForgotPasswordOtpCodeView',
      },
    },
    NewPasswordSuccessView: { on: { LoginViaSSO: toLogin } },
    // Not by way of the form: the one of a pay-TV account offers no new password.
    NewPasswordErrorView: { on: { EnterEmail: 'ForgotPasswordView' } },
    LinkExpiredView: { on: { EnterEmail: 'ForgotPasswordView' } },
  },
});

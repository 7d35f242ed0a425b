/*
 * Lays out the steps by which an account is created, as one nested part of the login machine.
 * Events from the screens lead from the form by way of the consents to the code and its result,
 * and BACK mostly retraces them. The flags otpBlocked and loginFlow live in the machine's context
 * and are written by the events of the code step.
 */
import { loginSetup } from './loginSetup';

const { assign, createStateConfig } = loginSetup;

/**
 * The leading # addresses a state by the machine's id, so the target lies outside these nested
 * states.
 */
const toLogin = '#SSOLoginMachine.SSOLoginView';
/**
 * Shared by OtpRequired and ConfirmRegistration, so that both enter the code step with the two
 * flags down and no block of an earlier code is carried over.
 */
const freshCode = {
  target: 'RegisterAccountOtpView',
  actions: assign({ otpBlocked: false, loginFlow: false }),
};

/** Creating an account: consents, the code from the e-mail, the result. */
export const registrationStates = createStateConfig({
  initial: 'RegisterAccountInfoView',
  states: {
    RegisterAccountInfoView: {
      on: {
        RegisterAccount: 'RegisterAccountView',
        OtpRequired: freshCode,
        CodeExpired: 'RegisterAccountCodeExpired',
        BACK: toLogin,
      },
    },
    RegisterAccountView: {
      on: {
        RegistrationValidationSuccess: 'RegisterAccountConfirmConsentsView',
        BACK: 'RegisterAccountInfoView',
      },
    },
    RegisterAccountConfirmConsentsView: {
      on: {
        ConsentsMutationSuccess: 'RegisterAccountEmailSent',
        DataLoadFailed: 'DataLoadErrorView',
        Dismiss: toLogin,
        BACK: 'RegisterAccountView',
      },
    },
    RegisterAccountEmailSent: {
      on: { ConfirmRegistration: freshCode, BACK: 'RegisterAccountConfirmConsentsView' },
    },
    DataLoadErrorView: {},
    RegisterAccountOtpView: {
      on: {
        RegistrationSuccess: 'RegisterAccountResultView',
        OtpExpired: 'RegisterAccountCodeExpired',
        OtpBlocked: { actions: assign({ otpBlocked: true, loginFlow: false }) },
        ResetOtp: { actions: assign({ otpBlocked: false, loginFlow: false }) },
        BACK: [
          { guard: 'isLoginFlow', target: 'ExitRegistrationProcess' },
          { guard: 'isOtpBlocked', target: 'ExitRegistrationProcess' },
          { target: 'RegisterAccountEmailSent' },
        ],
        Dismiss: toLogin,
      },
    },
    RegisterAccountResultView: { on: { LoginViaSSO: toLogin } },
    RegisterAccountCodeExpired: { on: { RetryRegister: 'RegisterAccountView' } },
    ExitRegistrationProcess: { on: { BACK: toLogin } },
  },
});

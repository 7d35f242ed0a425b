/*
 * Drives the signed-out customer from the start to a granted token. Screens send events, and a
 * state reacts only to those it lists; ToLoginForm is caught at the root. TryLogin from the form,
 * PIN, biometrics or a successful code or password change leads to LoginReceived, where the
 * operator's answer picks the next state; LoginSuccess ends the machine. Context carries what must
 * outlive a state: after a lost connection, Refresh takes the first guard that holds, so with PIN
 * and biometrics both enabled the PIN wins, and with no flag set the form opens.
 */
import { accountLogin, loginReceived } from './accountLoginStates';
import { loginSetup } from './loginSetup';
import { passwordResetStates } from './passwordResetStates';
import { registrationStates } from './registrationStates';

/**
 * Adds to the shared interface by declaration merging; it exists for the type checker alone and
 * leaves nothing at run time. State paths are also written as text elsewhere, such as
 * SSOZorvoCodeView.Confirmation in useZorvoCodeSso and the table in loginScreens, so a state is
 * renamed in all of them together. Nested states reach outer ones through the id SSOLoginMachine,
 * which must change along with those targets.
 */
declare module '@/shell/machines/flowMachines' {
  interface FlowMachines {
    /**
     * Taken from the constant below, so the type follows each change to the states and events
     * without a second list. Naming it before its definition is fine, as only its type is read.
     */
    loginService: typeof loginNavigatorMachine;
  }
}

/** Everything that a signed-out customer sees: each state names a screen. */
export const loginNavigatorMachine = loginSetup.createMachine({
  id: 'SSOLoginMachine',
  context: {},
  initial: 'LoginNavigator',
  // Wherever the customer stands, and with nothing left of the way there: no quicker way in is offered again.
  on: { ToLoginForm: { target: '.SSOLoginView.FormConnector', actions: 'forget' } },
  states: {
    LoginNavigator: {
      on: {
        AutomaticLoginAllowed: 'AutomaticLoginView',
        AutomaticLoginDisabled: 'UserTypeSelectionView',
        LoginViaSSO: 'SSOLoginView',
        RegisterAccount: 'RegisterAccountNavigator',
        CreateNewAccount: 'RegisterAccountNavigator',
        RegisterAccountSSO: 'RegisterAccountNavigator.RegisterAccountView',
        ForgotPassword: 'ForgotPasswordNavigator',
      },
    },
    AutomaticLoginView: {
      entry: loginSetup.assign({ isAutomatic: true }),
      on: {
        WifiEnabled: 'AutomaticLoginWifiEnabledView',
        AutomaticLoginFailed: 'UserTypeSelectionView',
        LoginViaSSO: 'SSOLoginView',
        NetworkUnreachable: 'NoInternetConnectionView',
      },
    },
    AutomaticLoginWifiEnabledView: {
      on: {
        ShowUserTypeSelection: 'UserTypeSelectionView',
        LoginViaSSO: 'SSOLoginView',
        RetryAutomaticLogin: 'AutomaticLoginView',
      },
    },
    UserTypeSelectionView: { on: { ShowBenefits: 'AccountBenefitsView', LoginViaSSO: 'SSOLoginView' } },
    AccountBenefitsView: {
      on: {
        LoginViaSSO: 'SSOLoginView',
        CreateNewAccount: 'RegisterAccountNavigator',
        BACK: 'UserTypeSelectionView',
      },
    },
    SSOLoginView: accountLogin,
    PinLoginView: {
      on: {
        TryLogin: 'LoginReceived',
        PinLoginFailed: 'SSOLoginView',
        BACK: 'SSOLoginView',
        NetworkUnreachable: 'NoInternetConnectionView',
      },
    },
    BiometricsLoginView: {
      on: {
        TryLogin: 'LoginReceived',
        BiometricLoginFailed: 'SSOLoginView',
        BACK: 'SSOLoginView',
        NetworkUnreachable: 'NoInternetConnectionView',
      },
    },
    LoginReceived: loginReceived,
    NoInternetConnectionView: {
      on: {
        Refresh: [
          { guard: 'isPinEnabled', target: 'PinLoginView' },
          { guard: 'isBiometricEnabled', target: 'BiometricsLoginView' },
          { guard: 'isAutomatic', target: 'AutomaticLoginView' },
          { target: 'SSOLoginView' },
        ],
      },
    },
    InvalidApplicationView: { on: { BACK: 'SSOLoginView' } },
    Authenticated: { type: 'final' },
    SSOZorvoCodeView: {
      initial: 'Initial',
      states: {
        Initial: {
          on: {
            SetInitialCode: { target: 'Confirmation', actions: 'keepInitialCode' },
            BACK: '#SSOLoginMachine.SSOLoginView',
          },
        },
        Confirmation: {
          on: {
            ZK5ResetSuccessful: '#SSOLoginMachine.ZK5ChangeResultView.Success',
            ZK5ResetError: '#SSOLoginMachine.ZK5ChangeResultView.Error',
            BACK: 'Initial',
          },
        },
      },
    },
    ZK5ChangeResultView: {
      initial: 'Success',
      states: {
        Success: { on: { TryLogin: '#SSOLoginMachine.LoginReceived' } },
        Blockade: { on: { LoginViaSSO: '#SSOLoginMachine.SSOLoginView' } },
        Error: { on: { LoginViaSSO: '#SSOLoginMachine.SSOLoginView' } },
      },
    },
    EPasswordSetupView: {
      on: {
        EPasswordSetupSuccess: 'EPasswordResultView.Success',
        EPasswordSetupError: 'EPasswordResultView.Error',
        BACK: 'SSOLoginView',
      },
    },
    EPasswordResultView: {
      initial: 'Success',
      states: {
        Success: { on: { TryLogin: '#SSOLoginMachine.LoginReceived' } },
        Error: { on: { LoginViaSSO: '#SSOLoginMachine.SSOLoginView' } },
      },
    },
    ZK4OtpVerificationView: { on: { BACK: 'SSOLoginView' } },
    RegisterAccountNavigator: registrationStates,
    ForgotPasswordNavigator: passwordResetStates,
  },
});

/*
 * Turns the answers gathered at the start into one screen and, for the sign-in, the event that its
 * flow begins with. It changes nothing itself. The checks run from top to bottom and the first
 * that holds wins, so their order is the rule.
 */
import type { loginNavigatorMachine } from '@/features/sign-in/machines';
import type { FlowEvent } from '@/shell/machines';

export interface StartInputs {
  isServiceWorkLoading: boolean;
  appUpdateRequired: boolean;
  displayServiceWork: boolean;
  hasFailed: boolean;
  loggedIn: boolean;
  /** Undefined until the device has told enough. */
  isAutomaticLoginEnabled?: boolean;
  isCreateAccountSSO: boolean;
  isLoginFormWanted: boolean;
  showUserTypeSelection: boolean;
}

interface StartDecision {
  screen:
    'UpdateAppView' | 'ServiceWorkView' | 'DataLoadErrorView' | 'AuthenticatedNavigator' | 'LoginNavigator';
  /** What the sign-in begins with. */
  event?: FlowEvent<typeof loginNavigatorMachine>;
}

/** Where the app goes after the splash; nothing while an answer that matters is still awaited. */
export function decideStart(inputs: StartInputs): StartDecision | null {
  // Goes before a required update too: with both flags true the result is null, and the app stays
  // where it is until maintenance is known.
  if (inputs.isServiceWorkLoading) return null;
  if (inputs.appUpdateRequired) return { screen: 'UpdateAppView' };
  if (inputs.displayServiceWork) return { screen: 'ServiceWorkView' };
  if (inputs.hasFailed) return { screen: 'DataLoadErrorView' };
  // Stands above the check for undefined, as a signed-in customer need not wait for the answer
  // about automatic login.
  if (inputs.loggedIn) return { screen: 'AuthenticatedNavigator' };
  // False is an answer and leads on to the choices below; undefined alone means waiting.
  if (inputs.isAutomaticLoginEnabled === undefined) return null;

  const signIn = (event: StartDecision['event']): StartDecision => ({ screen: 'LoginNavigator', event });
  if (inputs.isAutomaticLoginEnabled) return signIn('AutomaticLoginAllowed');
  if (inputs.isCreateAccountSSO) return signIn('RegisterAccountSSO');
  if (inputs.isLoginFormWanted) return signIn('ToLoginForm');
  if (inputs.showUserTypeSelection) return signIn('AutomaticLoginDisabled');
  return signIn('LoginViaSSO');
}

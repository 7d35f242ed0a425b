/*
 * Checks the precedence in decideStart with a table: each row changes some inputs of a calm start
 * and names the decision it expects. Where a row sets inputs that compete, it fixes which of them
 * wins.
 */
import { decideStart, type StartInputs } from './decideStart';

/**
 * The base of each row: the answers are in, nothing stands in the way and nobody is signed in.
 * isAutomaticLoginEnabled is false and not left out, since undefined would give null.
 */
const calm: StartInputs = {
  isServiceWorkLoading: false,
  appUpdateRequired: false,
  displayServiceWork: false,
  hasFailed: false,
  loggedIn: false,
  isAutomaticLoginEnabled: false,
  isCreateAccountSSO: false,
  isLoginFormWanted: false,
  showUserTypeSelection: false,
};

// The rivals settle this order: update, maintenance, failure, signed in. Within the sign-in,
// automatic login goes before an account to create, and that one and the wanted form each go
// before the first start.
test.each<[string, Partial<StartInputs>, ReturnType<typeof decideStart>]>([
  ['a returning customer', {}, { screen: 'LoginNavigator', event: 'LoginViaSSO' }],
  [
    'a first start',
    { showUserTypeSelection: true },
    { screen: 'LoginNavigator', event: 'AutomaticLoginDisabled' },
  ],
  [
    'an account to create',
    { isCreateAccountSSO: true, showUserTypeSelection: true },
    { screen: 'LoginNavigator', event: 'RegisterAccountSSO' },
  ],
  [
    'a session that was not enough',
    { isLoginFormWanted: true, showUserTypeSelection: true },
    { screen: 'LoginNavigator', event: 'ToLoginForm' },
  ],
  [
    "the operator's own network",
    { isAutomaticLoginEnabled: true, isCreateAccountSSO: true },
    { screen: 'LoginNavigator', event: 'AutomaticLoginAllowed' },
  ],
  ['a device that has not answered yet', { isAutomaticLoginEnabled: undefined }, null],
  [
    'signed in, whatever the device says',
    { loggedIn: true, isAutomaticLoginEnabled: undefined },
    { screen: 'AuthenticatedNavigator' },
  ],
  ['maintenance not known yet', { isServiceWorkLoading: true, appUpdateRequired: true }, null],
  [
    'update and maintenance at once',
    { appUpdateRequired: true, displayServiceWork: true, hasFailed: true },
    { screen: 'UpdateAppView' },
  ],
  [
    'maintenance',
    { displayServiceWork: true, hasFailed: true, loggedIn: true },
    { screen: 'ServiceWorkView' },
  ],
  ['an answer that failed', { hasFailed: true, loggedIn: true }, { screen: 'DataLoadErrorView' }],
])('%s', (_case, inputs, decision) => {
  // The row is spread last, so that its explicit undefined replaces the false from calm.
  expect(decideStart({ ...calm, ...inputs })).toEqual(decision);
});

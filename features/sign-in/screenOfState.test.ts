/*
 * Checks which route the states of the login machine lead to. Each case of the table plays its
 * events in order into a new machine and compares the answer of screenOfState with the expected
 * target, where undefined means that the current screen stays. The last test adds the screen
 * already shown, which the table leaves out.
 */
import { createFlowService, type FlowEvent } from '@/shell/machines';

import { screenOfState } from './screenOfState';
import { loginNavigatorMachine } from './machines/loginMachine';

type Event = FlowEvent<typeof loginNavigatorMachine>;

/**
 * A new service for every walk keeps one case from starting in the state another has left behind.
 */
const walk = (...events: Event[]) => {
  const service = createFlowService(loginNavigatorMachine);
  events.forEach((event) => service.send(event));
  return service.getState();
};

/**
 * The first two events bring the machine to a request under way, and the code then plays the part
 * of its answer.
 */
const refused = (code: Event): Event[] => ['LoginViaSSO', 'TryLogin', code];

// Each row holds a title, the events and the target. The rows with Refresh show that the way to
// the form matters: after PinEnabled and BACK the customer returns to PinLoginView, after
// PinEnabled and ToLoginForm to SSOLoginView.
test.each<[string, Event[], unknown[] | undefined]>([
  ['a first start', ['AutomaticLoginDisabled'], ['UserTypeSelectionView']],
  ['a saved PIN', ['LoginViaSSO', 'PinEnabled', 'BiometricEnabled'], ['PinLoginView']],
  ['a request under way', ['LoginViaSSO', 'TryLogin'], undefined],
  ['an alert over the form', refused('credentials_incorrect'), undefined],
  [
    'an account without activation',
    refused('account_inactive'),
    ['RegisterAccountOtpView', { isLoginFlow: true }],
  ],
  ['a blocked customer code', refused('password_locked'), ['ZK5ChangeResultView']],
  [
    'a refused e-password',
    [...refused('password_change_required'), 'EPasswordSetupError'],
    ['EPasswordResultView', { success: false }],
  ],
  [
    'a PIN that found no connection',
    ['LoginViaSSO', 'PinEnabled', 'NetworkUnreachable', 'Refresh'],
    ['PinLoginView'],
  ],
  [
    'a password that found no connection after a forgotten PIN',
    ['LoginViaSSO', 'PinEnabled', 'BACK', 'TryLogin', 'NetworkUnreachable', 'Refresh'],
    ['PinLoginView'],
  ],
  [
    'the PIN before the finger',
    [
      ...(['LoginViaSSO', 'BiometricEnabled', 'BACK', 'PinEnabled', 'BACK'] as const),
      ...(['NetworkUnreachable', 'Refresh'] as const),
    ],
    ['PinLoginView'],
  ],
  [
    'a form by choice that found no connection',
    ['LoginViaSSO', 'PinEnabled', 'ToLoginForm', 'NetworkUnreachable', 'Refresh'],
    ['SSOLoginView'],
  ],
  [
    'back from an account that the app does not serve',
    [...refused('account_without_prepaid_subscriptions'), 'BACK'],
    ['SSOLoginView'],
  ],
  [
    'back from the mail about a new account',
    ['RegisterAccountSSO', 'RegistrationValidationSuccess', 'ConsentsMutationSuccess', 'BACK'],
    ['RegisterAccountConfirmConsentsView'],
  ],
  [
    'back from a code that a sign-in asked for',
    [...refused('account_inactive'), 'BACK', 'BACK'],
    ['SSOLoginView'],
  ],
])('%s', (_name, events, target) => expect(screenOfState(walk(...events))).toEqual(target));

// Both expectations use the same state, so the differing answers come from the second argument
// alone.
test('the form stays as it is when an alert over it closes, and replaces any other screen', () => {
  const closed = walk(...refused('credentials_incorrect'), 'Dismiss');
  expect(screenOfState(closed, 'SSOLoginView')).toBeUndefined();
  expect(screenOfState(closed, 'ZK5ChangeResultView')).toEqual(['SSOLoginView']);
});

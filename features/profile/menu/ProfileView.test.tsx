/*
 * Opens the profile through its group with canned answers for the accounts, then checks what a
 * customer finds there. The cases cover which entries appear for which login and account, when the
 * update tile shows, and where the tariff plan leads. Entries are read from the rendered buttons
 * by their Polish labels, so a changed translation breaks these tests too.
 */
import { screen, within } from '@testing-library/react-native';

import {
  LoginType,
  selectContext,
  SSOLoginSubtype,
  store,
  switchCurrentLoginContext,
  switchSsoLoginSubtype,
} from '@/core/store';
import { device } from '@/platform/simulatedDevice';
import { account } from '@/test/account';
import { openGroup, press, settle } from '@/test/openGroup';

import { profileGroup } from '../ProfileGroup';

// The timers are faked before each test and restored after it, so that none leaks into the next.
beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const postpaid = account('1');
const prepaid = account('3', { type: 'Prepaid' });

type Setting = Parameters<typeof openGroup>[2];

/**
 * The answers are taken out of the setting and merged by hand. Left in it, they would replace the
 * whole object through the last spread, and the accounts would be lost.
 */
const open = (accounts: object[], { answers, ...setting }: Setting = {}) =>
  openGroup(profileGroup, 'AccountView', {
    elsewhere: ['TariffPlanView', 'SelectContextView'],
    answers: { 'GET /api/v1/sso/client': { accounts }, ...answers },
    ...setting,
  });

/**
 * The pattern matches any text that is not empty, so a button with an icon alone adds nothing to
 * the list.
 */
const entries = () =>
  screen
    .getAllByRole('button')
    .flatMap((button) => within(button).queryAllByText(/./))
    .map(({ props }) => props['children'] as string);

/**
 * These have no condition in the menu. The last one is the log-out button of ProfileView, which is
 * found because all buttons are collected.
 */
const always = ['Dane osobowe', 'Dokumenty i umowy', 'Ustawienia', 'Raty', 'Wyloguj się'];
const person = SSOLoginSubtype.INDIVIDUAL;
const company = SSOLoginSubtype.BUSINESS;

test.each([
  [
    'a person with a postpaid number',
    [postpaid],
    [switchSsoLoginSubtype(person)],
    ['Bezpieczeństwo', 'Zarządzanie zgodami', 'Zarządzanie numerami', 'Udostępnianie'],
  ],
  [
    'a company with a prepaid number',
    [prepaid],
    [switchSsoLoginSubtype(company)],
    ['Bezpieczeństwo', 'Zarządzanie zgodami', 'Zarządzanie kartą', 'Plan taryfowy'],
  ],
  [
    'whoever the network has signed in',
    [postpaid],
    [switchSsoLoginSubtype(person), switchCurrentLoginContext(LoginType.AUTOMATIC)],
    ['Zarządzanie zgodami'],
  ],
  [
    'a person with instalments alone',
    [{ ...prepaid, subscriptions: [], agreements: [{ id: 'RAT/1' }] }],
    [switchSsoLoginSubtype(person)],
    ['Bezpieczeństwo'],
  ],
])('%s finds what applies', async (_who, accounts, actions, expected) => {
  // The actions set up the login. With an automatic login, for example, the security, number
  // management and sharing entries go, while the consents stay because they ask for a number and
  // not for SSO.
  await open(accounts, { actions });
  // Both sides are sorted, so the order on screen is not tested, but an entry too many fails as
  // much as a missing one.
  expect(entries().sort()).toEqual([...always, ...expected].sort());
});

test('a version that is no longer served leads to the store', async () => {
  // The list belongs to the shared device, so links opened earlier are dropped before the exact
  // comparison below.
  device.opened = [];
  await open([postpaid], { answers: { 'GET /api/v1/application/update': { updateRequired: true } } });
  await press('Uaktualnij');
  expect(device.opened).toEqual([expect.stringMatching(/^market:/)]);
});

test.each([
  ['a newer version is offered', '0.10.0', true],
  ['the installed version is not offered', '0.1.0', false],
  ['a store that tells nothing offers nothing', undefined, false],
])('%s', async (_what, storeVersion, isOffered) => {
  await open([postpaid], { device: { storeVersion } });
  expect(screen.queryByRole('button', { name: 'Uaktualnij' }) !== null).toBe(isOffered);
});

test('discounts and the eSIM appear once the operator offers them', async () => {
  await open([postpaid], {
    answers: {
      'GET /api/v1/sso/client/discounts': { accounts: [{}] },
      'GET /api/v1/application/feature-flags': { featureFlags: [{ id: 'showEsimFlow', enabled: true }] },
    },
  });
  // The entries depend on answers that arrive after the first render, so the test lets them settle
  // before it reads the buttons.
  await settle();
  expect(entries()).toEqual(expect.arrayContaining(['Rabaty', 'Wymień kartę na eSIM']));
});

test.each([
  ['the selected number', '48600100101', [postpaid, prepaid], '48600100101'],
  ['the only number', undefined, [{ ...prepaid, agreements: [{ id: 'RAT/1' }] }], '48600100103'],
  ['a number yet to be chosen', undefined, [postpaid, prepaid], undefined],
  ['one of the own numbers, not a stranger', '48999999999', [postpaid, prepaid], undefined],
])('the tariff plan is that of %s', async (_which, msisdn, accounts, expected) => {
  // The prepaid account is in every row, since without its subscription the entry to press would
  // not be there. In the second row one number is left, 48600100103, and it is taken without
  // asking.
  const { opened } = await open(accounts, { context: { msisdn } });
  await press('Plan taryfowy');
  if (expected) {
    expect(opened).toHaveBeenCalledWith('TariffPlanView', undefined);
    expect(selectContext(store.getState()).msisdn).toBe(expected);
  } else {
    // Neither two numbers without a selection nor a selected number outside the list may reach the
    // plan. Both end at the choice, which is told where to go on to.
    const choice = { destinationScreen: ['TariffPlanView'], filter: 'Prepaid', onlyMsisdns: true };
    expect(opened).toHaveBeenCalledWith('SelectContextView', choice);
  }
});

/*
 * Walks through the exchange from the account screen to the cards, the device and the failures,
 * with the operator's answers faked by method and path. openExchange mounts the profile and eSIM
 * screens, presses the entry and hands back the view. From that view the tests read the store, the
 * requests and the screens opened elsewhere. Some tests put in another mock afterwards to change
 * what the next request gets.
 */
import { screen } from '@testing-library/react-native';

import { profileGroup } from '@/features/profile';
import { device } from '@/platform/simulatedDevice';
import { account } from '@/test/account';
import { openGroup, press, settle } from '@/test/openGroup';

import { esimGroup } from '../EsimGroup';

// Where the operator's pages lie.
Object.assign(globalThis, { location: { origin: 'https://tarvik.example' } });

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * The type decides how a card is announced: 'physical' gives "nr SIM" and 'other' gives "nr eSIM".
 * Both cards share one card number, so tests tell them apart by type or by phone number.
 */
const card = (msisdn: string, type = 'physical') => ({ msisdn, type, simCardNumber: '1234567890123' });
const first = card('48600100101');
const second = card('48600100102', 'other');

/**
 * Without a code the errors are undefined and drop out of the JSON, which leaves the app only the
 * status to go by.
 */
const refusal = (code?: string, status = 400) =>
  Response.json({ status, errors: code ? [{ code }] : undefined }, { status });

/**
 * The answers of a test are spread last and so win over the default for the same path. The default
 * eligibility is an empty object, which lets the customer in.
 */
async function openExchange(cards: object[], answers: Record<string, unknown> = {}) {
  const view = await openGroup([...profileGroup, ...esimGroup], 'AccountView', {
    elsewhere: ['DataLoadErrorView', 'AuthenticatedHomeView', 'MsisdnDetailsView', 'SalesPointsMapView'],
    answers: {
      'GET /api/v1/application/feature-flags': { featureFlags: [{ id: 'showEsimFlow', enabled: true }] },
      'GET /api/v1/sso/client': { accounts: [account('1')] },
      // One account for each card, and one that has none.
      'GET /api/v1/sim-cards': { accounts: [{}, ...cards.map((one) => ({ subscriptions: [one] }))] },
      'GET /api/v1/e-sim/eligibility': {},
      ...answers,
    },
  });
  await settle();
  await press('Wymień kartę na eSIM');
  return view;
}

const availability = 'POST /api/v1/subscription/48600100101/e-sim/availability';

test('of several cards one is chosen, and another in its place', async () => {
  const { getState } = await openExchange([first, second]);
  // The 13 digits are read in pairs with a single 3 at the end, as formatSimNo puts a space after
  // a pair only if another digit follows.
  expect(screen.getByRole('radio', { name: /nr SIM: 12 34 56 78 90 12 3$/ })).toBeChecked();
  await press(/nr eSIM/, 'radio');
  await press('Dalej');
  expect(getState().eSim.selectedSubscription).toEqual(second);

  await press(/nr tel.: 600 100 102/);
  // The second card is in the store by now, yet the list opens with the first one checked, because
  // it starts without a pick.
  expect(screen.getByRole('radio', { name: /600 100 101/ })).toBeChecked();
});

// An existing order goes before the availability. The third case carries no error at all, so it
// ends with the texts for an unknown failure, while a known code brings its own title.
test.each([
  ['the way is free', { available: true, orderExists: false }, 'Wybierz urządzenie, na którym włączysz eSIM'],
  [
    'the card was exchanged before',
    { available: false, orderExists: true },
    'Ostatnio wymieniłeś kartę na eSIM',
  ],
  ['the exchange is not possible', { available: false, orderExists: false }, 'Niepowodzenie'],
  ['the card has no money', refusal('customer_account_zero_credit'), 'Brak środków na koncie'],
])('the only card is asked about: %s', async (_case, answer, title) => {
  const { request } = await openExchange([first], { [availability]: answer });
  // With a single card the tile has no press handler, so no button carries the number.
  expect(screen.queryByRole('button', { name: /nr tel/ })).toBeNull();
  await press('Dalej');
  screen.getByRole('header', { name: title });
  const [, options] = request.mock.calls.find(([url]) => url.endsWith('/availability')) ?? [];
  expect(JSON.parse(options?.body as string)).toEqual({ processType: 'customer_verification' });
});

test('who has not finished an exchange returns to it, and says for which device where the app does not know', async () => {
  const { getState } = await openExchange([first, second], {
    [availability]: { orderExists: true },
    'GET /api/v1/subscription/48600100101/e-sim/status': { status: 'new' },
  });
  // The first press takes the first card from the list, and the second asks the operator about it.
  await press('Dalej');
  await press('Dalej');
  // No device has been stored yet, so the return stops at the device choice before it reaches the
  // waiting screen.
  await press('Wróć do wymiany');
  await press(/^Inne urządzenie/, 'radio');
  await press('Dalej');
  screen.getByRole('header', { name: 'Trwa generowanie karty eSIM' });
  expect(getState().eSim).toEqual({ selectedSubscription: first, selectedDeviceDestination: 'OTHER' });
});

test('who has no card is told so', async () => {
  await openExchange([]);
  screen.getByText('Nie masz karty do wymiany');
});

test('a number that the customer may only look at is not put down to the sign-in', async () => {
  await openExchange([first], {
    'GET /api/v1/sso/client': { accounts: [account('1', { ownershipModel: 'restricted' })] },
    [availability]: refusal('access_denied', 403),
  });
  // The code access_denied is not in the table of exchange errors, so its 403 alone would lead to
  // the sign-in texts. For a restricted account the alert comes first, and closing it leaves the
  // customer on the same screen.
  await press('Dalej');
  screen.getByText('Brak uprawnień');
  await press('Zamknij');
  screen.getByRole('header', { name: 'Wymień kartę na eSIM' });
});

test('a list of cards that did not come is asked for again where the customer is', async () => {
  const { request } = await openExchange([], { 'GET /api/v1/sim-cards': refusal(undefined, 500) });
  // From here on the cards arrive, and other paths get an empty object. The retry stays on the
  // list, which is why even a single card appears as a radio button.
  request.mockImplementation((url) =>
    Promise.resolve(
      Response.json(url.endsWith('sim-cards') ? { accounts: [{ subscriptions: [first] }] } : {}),
    ),
  );
  await press('Spróbuj ponownie');
  expect(screen.getByRole('radio', { name: /600 100 101/ })).toBeChecked();
});

test('who owes money is led to the payments, before a card is chosen, too', async () => {
  const { opened } = await openExchange([first], {
    'GET /api/v1/e-sim/eligibility': refusal('subscriber_inactive'),
  });
  // The refusal came before a card was chosen, so there is no number whose payments could be
  // opened, and the way leads to the payments at home.
  await press('Opłać rachunki');
  expect(opened).toHaveBeenLastCalledWith('AuthenticatedHomeView', {
    screen: 'PaymentsMainView',
    params: { initialTab: 'postpaid' },
  });
});

// A code in the table goes before the status: invalid_password_type stays a general failure even
// with 403. The code otp_invalid is not in the table, so there the status decides: 403 asks for a
// sign-in, 400 does not.
test.each([
  ['subscriber_blocked', 403, 'Zaległości na koncie'],
  ['otp_invalid', 403, 'Zaloguj się do swojego konta adresem email i hasłem'],
  ['otp_invalid', 400, 'Niepowodzenie'],
  ['invalid_password_type', 403, 'Niepowodzenie'],
  [undefined, 500, 'Niepowodzenie'],
])('whoever may not exchange cards learns why: %s with %d', async (code, status, title) => {
  await openExchange([first], { 'GET /api/v1/e-sim/eligibility': refusal(code, status) });
  screen.getByRole('header', { name: title });
});

test('a refusal is asked about again once the customer is back', async () => {
  const { request } = await openExchange([first], { 'GET /api/v1/e-sim/eligibility': refusal() });
  // Taken before the mock is replaced, so that paths other than the eligibility are still answered
  // as before. Looked up inside the new function, it would be that function itself.
  const answer = request.getMockImplementation()!;
  request.mockImplementation((url, options) =>
    url.endsWith('/eligibility') ? Promise.resolve(Response.json({})) : answer(url, options),
  );
  await press('Spróbuj jeszcze raz');
  await press('Wymień kartę na eSIM');
  screen.getByRole('header', { name: 'Wymień kartę na eSIM' });
});

test('a restricted PESEL leads home', async () => {
  const { opened, getState } = await openExchange([first], {
    [availability]: refusal('customer_personal_id_restricted'),
  });
  await press('Dalej');
  await press('Zamknij');
  expect(opened).toHaveBeenLastCalledWith('AuthenticatedHomeView', undefined);
  expect(getState().auth.loggedIn).toBe(true);
});

test('what helps is one press away', async () => {
  device.opened = [];
  const { opened } = await openExchange([first], { [availability]: refusal('customer_account_expired') });
  await press('Dalej');
  await press('Doładuj konto');
  expect(device.opened).toEqual([expect.stringMatching(/doladowanie/)]);
  // Topping up opens a page outside the app and leaves the error screen where it was, so it can
  // still be closed.
  await press('Zamknij');
  expect(opened).toHaveBeenLastCalledWith('AuthenticatedHomeView', undefined);
});

/*
 * Walks through the discounts of two numbers, from the overview to one number and on to its
 * marketing consents. The canned answers stay in an object that a case can change while the
 * screens are open, which is how the operator's data moves on between two steps. The cases check
 * the order of the numbers, fresh data on return, the message about a new discount, and the ways
 * back after a failure.
 */
import { act, screen, within } from '@testing-library/react-native';

import { account } from '@/test/account';
import { openGroup, press, settle } from '@/test/openGroup';

import { profileGroup } from '../ProfileGroup';

beforeEach(() => {
  // A month from here would be no day of February.
  jest.useFakeTimers({ now: new Date(2026, 0, 31, 12) });
});
afterEach(() => jest.useRealTimers());

const [first, second] = ['48600100101', '48600100102'];
const discount = (type: string, status: boolean) => ({ type, status, amount: 5 });
/**
 * The first number has both discounts and the second lacks the marketing one, so the second must
 * be listed first. The totals are a string and a number, and both have to be formatted alike.
 */
const numbers = [
  { msisdn: first, discounts: [discount('Marketing', true), discount('eInvoice', true)], totalAmount: '10' },
  { msisdn: second, discounts: [discount('Marketing', false), discount('eInvoice', true)], totalAmount: 5 },
];
/**
 * Only the second number has consents to load, as it is the one with a discount still to earn.
 */
const consents = `/api/v1/subscription/${second}/consents`;
const listed = (state: string) => ({
  consents: [
    {
      id: 'calls',
      documentId: '1',
      consentType: 'ZGODA_TEL',
      level: 'subscription',
      title: 'Oferty przez telefon',
      content: 'Treść',
      state,
    },
  ],
});

/**
 * Returns the same answers object that the requests are served from. An assignment to it after
 * opening changes what the next request gets. Without an argument the discounts fail to load.
 */
async function open(discounts?: object) {
  const answers: Record<string, unknown> = {
    'GET /api/v1/sso/client': {
      accounts: [account('1', { subscriptions: [{ msisdn: first }, { msisdn: second }] })],
    },
    'GET /api/v1/sso/client/discounts': discounts,
    [`GET ${consents}`]: listed('not_selected'),
    [`POST ${consents}`]: {},
  };
  const view = await openGroup(profileGroup, 'ManageDiscountsGroup', { answers });
  return { ...view, answers };
}

test('who could save more stands first, and sees what is missing', async () => {
  // The empty account has no subscriptions and must not upset the list.
  await open({ accounts: [{ subscriptions: numbers }, {}] });
  const tiles = screen.getAllByRole('button', { name: /Rabat za/ });
  expect(tiles.map(({ props }) => props['accessibilityLabel'] as string)).toEqual([
    '600 100 102, Rabat za\nluty, 5,00 zł',
    '600 100 101, Rabat za\nluty, 10,00 zł',
  ]);
  await press(/600 100 102, /);
  within(screen.getByRole('button', { name: /Zgody marketingowe/ })).getByText('5,00');
  // A received discount is shown as plain text, not as a button, because nothing is left to do for
  // it.
  expect(screen.queryByRole('button', { name: /Obsługa elektroniczna/ })).toBeNull();
  screen.getByText('Obsługa elektroniczna');
});

test('each opening shows what is earned by then', async () => {
  const { answers } = await open({ accounts: [{ subscriptions: numbers }] });
  await press(/600 100 102, /);
  // Changed while one number is open, so the 15,00 zł can only appear if going back loads the
  // discounts again.
  answers['GET /api/v1/sso/client/discounts'] = {
    accounts: [{ subscriptions: [{ msisdn: second, totalAmount: 15 }] }],
  };
  await press('Wstecz');
  screen.getByRole('button', { name: /15,00 zł/ });
});

test('who has given all marketing consents hears when the discount comes', async () => {
  const { answers, request } = await open({ accounts: [{ subscriptions: numbers }] });
  await press(/600 100 102, /);
  await press(/Zgody marketingowe/);
  screen.getByText('Chcesz zdobyć bonus?');
  await press(/Oferty przez telefon/);
  answers[`GET ${consents}`] = listed('selected');
  await press('Wyraź zgodę');
  // Long enough for one poll at 5000 ms, which finds the consent in state 'selected' and opens the
  // way on.
  await act(() => jest.advanceTimersByTimeAsync(5100));
  await settle();
  // The message must wait until the customer is back at the discounts, so it may not show over the
  // result.
  expect(screen.queryByText('Rabat za zgody marketingowe')).toBeNull();
  await press('Gotowe');
  await press('Wstecz');
  screen.getByText('Rabat za zgody marketingowe');
  await press('Zamknij');
  // The operator knows which consents earn a discount.
  const asked = request.mock.calls.filter(([url, options]) => url.includes(consents) && !options?.method);
  // The part of the URL after the path is its query. A set with this single value proves that
  // every load asked for marketing consents only.
  expect(new Set(asked.map(([url]) => url.split(consents)[1]))).toEqual(new Set(['?type=marketing']));
});

test('who had given them before hears nothing, also when that was not known at first', async () => {
  const { answers } = await open({ accounts: [{ subscriptions: numbers }] });
  // The first load fails, so the consents become known only after the retry. Finding them already
  // given then must not pass for having just given them.
  answers[`GET ${consents}`] = undefined;
  await press(/600 100 102, /);
  await press(/Zgody marketingowe/);
  answers[`GET ${consents}`] = listed('selected');
  await press('Spróbuj ponownie');
  screen.getByLabelText('Ikona zaznaczonej zgody');
  await press('Wstecz');
  screen.getByRole('header', { name: 'Rabaty do zdobycia' });
  expect(screen.queryByText('Rabat za zgody marketingowe')).toBeNull();
});

test('a change that is refused leads back to the discounts', async () => {
  const { answers } = await open({ accounts: [{ subscriptions: numbers }] });
  answers[`GET ${consents}`] = listed('selected');
  answers[`POST ${consents}`] = Response.json({ status: 403 }, { status: 403 });
  await press(/600 100 102, /);
  await press(/Zgody marketingowe/);
  await press(/Oferty przez telefon/);
  // No question comes up here, as the customer came for a discount, so the refusal follows the
  // press directly.
  await press('Wycofaj zgodę');
  // In such a visit the retry ends the consents flow, which uncovers the discounts of the number
  // again.
  await press('Spróbuj ponownie');
  screen.getByRole('header', { name: 'Rabaty do zdobycia' });
});

test('discounts that could not be loaded are asked for again', async () => {
  const { answers } = await open();
  // The answer is put in place after the failed opening, so only the retry can find it.
  answers['GET /api/v1/sso/client/discounts'] = { accounts: [{ subscriptions: numbers }] };
  await press('Spróbuj ponownie');
  expect(screen.getAllByRole('button', { name: /Rabat za/ })).toHaveLength(2);
});

/*
 * Checks the payments tab of a topped-up number, along with the validity text that its balance
 * tile shows. The clock is fixed, so the expected dates and day counts follow from inHours.
 * openPayments opens the details screen on the payments tab with a balance, products and extra
 * answers, and leaving the balance out makes its request fail.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { setUserContext } from '@/core/store';
import { account } from '@/test/account';
import { settle } from '@/test/openGroup';

import { openDashboard } from '../openDashboard';
import { getValidity } from './validity';

/**
 * Written without a zone, so it is noon in the local time of the machine that runs the tests.
 */
const now = new Date('2026-03-10T12:00:00');

beforeEach(() => {
  jest.useFakeTimers({ now });
});
afterEach(() => jest.useRealTimers());

/**
 * Counts from the fixed now; negative hours lie in the past.
 */
const inHours = (hours: number) => new Date(now.getTime() + hours * 3_600_000).toISOString();

const other = '48600100109';
const subscriptions = [{ msisdn: '48600100101' }, { msisdn: other }];

/**
 * The balance answer names the number 48600100101, whichever number is selected. Extra answers are
 * spread last, so they replace a default under the same key.
 */
const openPayments = (
  balance?: object,
  { type = 'Prepaid', products = [] as object[], selected = '48600100101', answers = {} } = {},
) =>
  openDashboard('MsisdnDetailsView', {
    accounts: [account('1', { type: type as 'Prepaid', subscriptions })],
    params: { initialTab: 'Payments' },
    actions: [setUserContext({ msisdn: selected, billAccountCode: '1' })],
    answers: {
      'GET /api/v1/account/billing-account/1/balance': balance && { msisdn: '48600100101', balance },
      'GET /api/v1/subscription/48600100101/products': { products },
      'GET /api/v1/payment/history': { history: [] },
      ...answers,
    },
  });

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

// Past moments give a date, even five hours back on the same day. Ahead, 36 hours count as one day
// and are urgent, 99 hours as four days and are not, and 145 hours are far enough for a date
// again. A bare date of today still counts as one day.
test.each([
  [inHours(-24 * 12), 'Ważność konta: 26 lutego 2026', true],
  [inHours(-5), 'Ważność konta: 10 marca 2026', true],
  ['2026-03-10', 'Ważność konta: 1 dzień', true],
  [inHours(36), 'Ważność konta: 1 dzień', true],
  [inHours(4 * 24 + 3), 'Ważność konta: 4 dni', false],
  [inHours(6 * 24 + 1), 'Ważność konta: 16 marca 2026', false],
])('on 10 March an account that expires on %s says "%s"', (expiryDate, text, isUrgent) => {
  expect(getValidity(expiryDate)).toEqual({ text, isUrgent });
});

// The billing account's balance belongs to the first number, so its 5 zł and 36 hours must not
// show here. The money of the other number comes from the account's subscriptions and its validity
// from the contract data: twelve days after 10 March is 22 March.
test('each number of an account has its own money and validity', async () => {
  await openPayments(
    { amount: 5, expiryDate: inHours(36) },
    {
      selected: other,
      answers: {
        'GET /api/v1/sso/account/1': {
          subscriptions: [
            { msisdn: '48600100101', balance: { amount: 5 } },
            { msisdn: other, balance: { amount: -12.5 } },
          ],
        },
        [`GET /api/v1/subscription/${other}/contract-data`]: { expiryDate: inHours(24 * 12) },
      },
    },
  );
  screen.getByText('-12,50 zł');
  screen.getByText('Ważność konta: 22 marca 2026');
});

// The amount must be above zero for the balance to be a button, and the fee button needs
// inactivityFeeCharged.
test.each([
  [/12,30 zł/, 'FreeFundsView'],
  ['Informacja o opłatach za brak aktywności', 'PrepaidFeeInformationView'],
  ['Historia płatności', 'PaymentHistoryView'],
])('%s leads to %s', async (name, target) => {
  const { opened } = await openPayments({ amount: 12.3, inactivityFeeCharged: true });
  await press(name);
  expect(opened).toHaveBeenLastCalledWith(target, undefined);
});

// Without an expiry date there is no validity line, and without active products no card section.
test('an empty account leads nowhere', async () => {
  await openPayments({ amount: 0 });
  screen.getByText('0,00 zł');
  expect(screen.queryByRole('button', { name: /0,00 zł/ })).toBeNull();
  expect(screen.queryByText(/Ważność|Karta płatnicza/)).toBeNull();
});

// The card section depends on the products, not on the balance, which is zero here.
test('the card that pays for the products of a number stands with it', async () => {
  await openPayments(
    { amount: 0 },
    { products: [{ productId: '1', name: 'Internet', status: 'active', paymentType: 'Subscription' }] },
  );
  screen.getByText('Karta płatnicza dla opłat cyklicznych');
  screen.getByText('Usługi cykliczne');
  screen.getByRole('button', { name: /^Internet/ });
});

// The undefined balance makes the first request fail. The brand is Mix because the selected
// account is not prepaid.
test('a failed balance can be asked for again, and the visit is reported with its brand', async () => {
  const { request } = await openPayments(undefined, { type: 'Mix' });
  const events = request.mock.calls
    .filter(([url]) => url.endsWith('/api/v2/event'))
    .map(([, options]) => JSON.parse(options?.body as string) as unknown);
  expect(events).toContainEqual({ eventType: 'account_payments_view', brand: 'Mix' });
  // Answers just the next request, so it has to be set right before the press that sends it.
  request.mockResolvedValueOnce(Response.json({ balance: { amount: 7 } }));
  await press('Spróbuj ponownie');
  screen.getByText('7,00 zł');
});

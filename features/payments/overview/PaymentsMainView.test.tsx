/*
 * Opens the payments screen with canned accounts, bills and balances, and checks what can be
 * chosen and what is handed on to payment. The postpaid tests follow the checkboxes, the total and
 * the retry of bills; the prepaid ones follow the chosen number, its balance and the top-up
 * address. The last cases cover customers without postpaid numbers. Tests of a failed request
 * leave its answer out at first and supply it before pressing retry.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { account } from '@/test/account';
import { settle } from '@/test/openGroup';

import { billOf, openPayments } from '../testing/openPayments';

const home = account('1');
const work = account('2');
const card = account('3', { type: 'Prepaid' });

/**
 * The bills are keyed by account code, so { 1: [...] } becomes one entry with billAccountCode '1'.
 * Without bills the documents answer is an empty list, not a failure.
 */
const answers = (accounts: object[], bills: object = {}) => ({
  'GET /api/v1/sso/client': { accounts },
  'GET /api/v1/payment/financial-documents': {
    accounts: Object.entries(bills).map(([billAccountCode, list]) => ({ billAccountCode, bills: list })),
  },
  'GET /api/v1/sso/account/3': { subscriptions: [{ msisdn: '48600100103', balance: { amount: -12.5 } }] },
  'GET /api/v1/account/billing-account/3/email': { email: 'jan+tel@example.com' },
});

const box = (name: RegExp) => screen.getByRole('checkbox', { name });
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  // The clock stands still at noon, so that due dates counted in days from now, and texts such as
  // "3 dni", come out the same on every run.
  jest.useFakeTimers({ now: new Date('2025-09-10T12:00:00') });
  jest.spyOn(console, 'warn').mockImplementation(); // a route that takes a function
});
afterEach(() => jest.useRealTimers());

test('the chosen bills of all accounts are paid together, and what is overdue stays chosen', async () => {
  // The July bill is for 100 with 40 paid and three days overdue, so 60 is left. With 20 and 30.10
  // that makes the 110.10 expected below.
  const bills = { 1: [billOf(7, 100, -3, 40), billOf(8, 20, 9)], 2: [billOf(8, 30.1, 9)] };
  const { opened } = await openPayments('PaymentsMainView', { answers: answers([home, work], bills) });
  expect(box(/^Do zapłaty 110,10 zł/)).toBeChecked();

  // Pressing the overdue bill leaves it chosen, while the August one, not yet due, can be dropped:
  // 110.10 - 20 = 90.10. The summary box is then unchecked, because not every bill is chosen.
  fireEvent.press(box(/lipiec.*3 dni 60,00 zł/));
  fireEvent.press(box(/sierpień.* 20,00 zł/));
  expect(box(/lipiec/)).toBeChecked();
  expect(box(/^Do zapłaty 90,10 zł/)).not.toBeChecked();

  press('Przejdź do płatności');
  // The payment is split by account, and the amount for account 1 is the 60 still owed, not the
  // 100 billed.
  expect(opened).toHaveBeenCalledWith('PaymentMethodInfoView', {
    paymentDetails: [
      { billAccountCode: '1', amount: 60, bills: [expect.any(String)] },
      { billAccountCode: '2', amount: 30.1, bills: [expect.any(String)] },
    ],
    paymentMethodOperationType: 'MultiplePaymentOperator',
  });
});

test('a link may ask for the bills that are due alone', async () => {
  // The third number is the days until a bill is due: one day late, half a day ahead and two days
  // ahead. The first two count as due and start chosen; the third does not.
  const bills = { 1: [billOf(6, 10, -1), billOf(7, 20, 0.5), billOf(8, 40, 2)] };
  await openPayments('PaymentsMainView', {
    params: { selectAllPostpaidBills: false },
    answers: answers([home], bills),
  });
  expect(box(/czerwiec/)).toBeChecked();
  expect(box(/lipiec/)).toBeChecked();
  expect(box(/sierpień/)).not.toBeChecked();

  // The first press chooses everything, 10 + 20 + 40 = 70. The second clears everything, even the
  // overdue bill that a press of its own would not release. At zero the summary has no checkbox
  // any more, only the sum.
  fireEvent.press(box(/^Do zapłaty/));
  fireEvent.press(box(/^Do zapłaty 70,00 zł/));
  expect(screen.queryByRole('checkbox', { name: /^Do zapłaty/ })).toBeNull();
  screen.getByText('0,00 zł');
  expect(screen.getByRole('button', { name: 'Przejdź do płatności' })).toBeDisabled();
});

test('bills that could not be loaded are not said to be paid, and can be asked for again', async () => {
  // Taking the documents out of the answers makes that request fail while the accounts still load.
  const { 'GET /api/v1/payment/financial-documents': documents, ...others } = answers([home], {
    1: [billOf(7, 100, -3, 100)],
  });
  const { request } = await openPayments('PaymentsMainView', { answers: others });
  expect(screen.queryByText(/rachunk/)).toBeNull();

  // The bill that now arrives has been paid in full, 100 of 100, so the retry ends in the message
  // that all is paid.
  request.mockResolvedValue(Response.json(documents));
  press('Spróbuj ponownie');
  await settle();
  screen.getByText('Wszystkie rachunki masz opłacone');
});

test('whoever has only prepaid numbers tops one up', async () => {
  const { opened } = await openPayments('PaymentsMainView', { answers: answers([card]) });
  // The only prepaid number is chosen without a press, and its tab is open though no parameter
  // asked for it.
  expect(screen.getByRole('radio', { name: /600 100 103/ })).toBeChecked();
  screen.getByText('-12,50 zł');

  press('Doładuj');
  // The phone loses its country prefix 48. The plus in the e-mail must be encoded as %2B, because
  // a bare plus in a query is commonly read as a space.
  expect(opened).toHaveBeenCalledWith(
    'GenericWebView',
    expect.objectContaining({
      url: '/top-up/doladowanie?phone=600100103&email=jan%2Btel@example.com&utm_source=tarvik&utm_medium=app',
      callbackUrl: '/top-up/powrot?utm_source=tarvik&utm_medium=app',
    }),
  );
});

test('what is left on a number can be asked for again where it failed', async () => {
  const { 'GET /api/v1/sso/account/3': details, ...others } = answers([card]);
  const { request } = await openPayments('PaymentsMainView', { answers: others });
  expect(screen.getByRole('radio', { name: /600 100 103/ })).toBeChecked();

  request.mockResolvedValue(Response.json(details));
  press('Spróbuj ponownie');
  await settle();
  screen.getByText('-12,50 zł');
});

test('a postpaid number that was chosen before stays chosen, and is not topped up', async () => {
  // The selected number belongs to the postpaid account, so the prepaid tab opens with nothing
  // chosen and the top-up stays disabled until a radio button is pressed.
  await openPayments('PaymentsMainView', {
    params: { initialTab: 'prepaid' },
    context: { msisdn: '48600100101', billAccountCode: '1' },
    answers: answers([home, card]),
  });
  expect(screen.getByRole('radio', { name: /600 100 103/ })).not.toBeChecked();
  expect(screen.getByRole('button', { name: 'Doładuj' })).toBeDisabled();
});

test.each([
  ['has not linked them yet', [account('1', { isAuthorized: false })], 'Przejdź'],
  ['has none', [], 'Dowiedz się więcej o ofercie Zorvo'],
])('a customer without postpaid numbers who %s is shown the way', async (_who, accounts, link) => {
  await openPayments('PaymentsMainView', { answers: answers(accounts) });
  screen.getByRole('button', { name: link });
});

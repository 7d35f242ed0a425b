/*
 * Drives the payment screens through a simulated network, web page and device, from the choice of
 * a method to the outcome. The cases cover the sums shown and sent, bills that change meanwhile,
 * and the ways back from the payment page. `openMethods` opens the first screen with given
 * answers, and `pay` goes on from there until the page has been left. The last table checks
 * `getPreviousScreenName` by itself.
 */
import { act, screen } from '@testing-library/react-native';

import { makeStale, topics, touchedBy } from '@/core/api';
import { whenFree } from '@/shell/navigation';
import { account } from '@/test/account';
import { openGroup, press, settle } from '@/test/openGroup';
import { shownPage } from '@/test/webPage';

import { nameBills } from '../bills/bills';
import { paymentsMainGroup } from '../overview/PaymentsMainGroup';
import { getPreviousScreenName } from './getPreviousScreenName';
import { paymentMethodGroup } from './PaymentMethodGroup';

// The module is required inside the factory because Jest moves `jest.mock` above the imports,
// where an imported name would not be ready.
jest.mock('@/platform/webPage', () => require('@/test/webPage') as object);

// The waits last up to a minute, so the tests move the clock themselves.
beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * Has both operators, so a test can tell which one was taken; the `<br>` shows that the
 * description is turned into plain text.
 */
const method = {
  name: 'Blik',
  singlePaymentOperatorId: 'one',
  multiplePaymentOperatorId: 'many',
  multipleOperatorDescription: 'Kod z banku.<br>Szybko.',
  hasPercentageCommission: true,
  commissionAmount: 1.5,
};
/**
 * Together 100.30, the base of most sums below.
 */
const paymentDetails = [
  { billAccountCode: '1', amount: 70.1 },
  { billAccountCode: '2', amount: 30.2 },
];
const params = { paymentDetails, paymentMethodOperationType: 'MultiplePaymentOperator' };
/**
 * The methods are listed with Karta first, so Blik is shown only if they are sorted.
 */
const newGateway = {
  'GET /api/v1/feature-flags': {
    accountsList: [{ billAccountCode: '1', featureFlags: [{ id: 'newPaymentGateway', enabled: true }] }],
  },
  'GET /api/v3/payment/methods': { paymentMethods: [{ ...method, name: 'Karta' }, method] },
};
const transaction = { 'POST /api/v1/payment/transaction': { url: '/page', transactionId: '7' } };

const openMethods = (answers: Record<string, unknown>) =>
  openGroup(paymentMethodGroup, 'PaymentMethodInfoView', {
    params,
    answers,
    elsewhere: ['DataLoadErrorView'],
  });

/**
 * Finds the first POST to the path and parses its body; if there was none, it throws and the test
 * fails.
 */
const bodyOf = (request: jest.Mock, path: string) =>
  JSON.parse(
    (
      request.mock.calls.find(([url, options]) => url === path && options.method === 'POST')?.[1] as {
        body: string;
      }
    ).body,
  ) as unknown;

// The commission is 1.5% of 100.30, that is 1.5045, shown as 1,50 zł. It is in the total but not
// in the items sent, as the request carries the amounts alone.
test('the one method shows its commission on what is sent', async () => {
  const { request } = await openMethods({ ...newGateway, ...transaction });
  screen.getByText('Kod z banku.\nSzybko.');
  screen.getByText('W tym prowizja \nza płatność 1,50 zł');
  screen.getByText('101,80 zł');
  await press('Przejdź do płatności');
  expect(bodyOf(request, '/api/v1/payment/transaction')).toEqual({
    operatorId: 'many',
    items: paymentDetails,
  });
  expect(shownPage().url).toBe('/page');
});

test('of several methods one is chosen, and its fee is added', async () => {
  const { request } = await openMethods({
    ...transaction,
    'GET /api/v2/payment/methods': { paymentMethods: [method] },
    'GET /api/v1/payment/transaction-fee/many': { fixAmountCommission: 1, percentageCommission: 0.01 },
  });
  // Nothing is chosen yet, so there is no operator to pay through.
  expect(screen.getByRole('button', { name: 'Przejdź do płatności' })).toBeDisabled();
  await press('Blik', 'radio');
  // 100.30 + 1 + 0.01 × 100.30 is 102.303. The fee comes from its own request here, not from the
  // 1.5 per cent of the method.
  screen.getByText('102,30 zł');
  await press('Przejdź do płatności');
  expect(bodyOf(request, '/api/v1/payment/transaction')).toMatchObject({ operatorId: 'many' });
});

// The answers hold no fee, so the query ends without data: the bare amount is shown and no
// commission is mentioned.
test('of a fee that is not known nothing is said', async () => {
  await openMethods({ 'GET /api/v2/payment/methods': { paymentMethods: [method] } });
  await press('Blik', 'radio');
  screen.getByText('100,30 zł');
  expect(screen.queryByText(/prowizja/)).toBeNull();
});

test('bills that are paid elsewhere meanwhile are not paid again', async () => {
  // Makes one account for each sum, with codes counted from 1: `bills(0, 100)` means that account
  // 1 owes nothing and account 2 owes 100.
  const bills = (...left: number[]) => ({
    accounts: left.map((totalAmount, index) => ({
      billAccountCode: String(index + 1),
      bills: [{ totalAmount, totalPaidAmount: 0 }],
    })),
  });
  const path = 'GET /api/v1/payment/financial-documents';
  const { request, cache } = await openMethods({ ...newGateway, ...transaction, [path]: bills(0, 100) });
  // Account 1 drops out. Account 2 keeps the chosen 30.20 although it owes 100, and 1.5% of it is
  // 0.453, which makes 30.65.
  screen.getByText('30,65 zł');

  // From here on every request gets this answer; marking the money topics stale is what makes the
  // open screen ask again.
  request.mockImplementation(() => Promise.resolve(Response.json(bills(0, 0))));
  act(() => makeStale(cache, touchedBy.money));
  await settle();
  screen.getByText('Te rachunki są już opłacone');
  expect(screen.queryByRole('button', { name: 'Przejdź do płatności' })).toBeNull();
});

// Paying the chosen bill ends the matter even though the other is still owed. Paying the other
// leaves the chosen 70, and with 1.5% that is 71.05.
test.each([
  ['the one that was chosen', 70, 'Te rachunki są już opłacone'],
  ['another one', 0, '71,05 zł'],
])('of two bills %s is paid elsewhere meanwhile', async (_which, totalPaidAmount, text) => {
  const chosen = { createDate: '2026-01-05', totalAmount: 70, totalPaidAmount };
  const other = { createDate: '2026-02-05', totalAmount: 85, totalPaidAmount: totalPaidAmount ? 0 : 85 };
  // The id is made by the app's own `nameBills`, so it matches the one given to the same bill in
  // the answer. The default only satisfies the type of an array that might be empty.
  const [{ billId } = { billId: '' }] = nameBills([chosen]);
  await openGroup(paymentMethodGroup, 'PaymentMethodInfoView', {
    params: { ...params, paymentDetails: [{ billAccountCode: '6', amount: 70, bills: [billId] }] },
    answers: {
      ...newGateway,
      'GET /api/v1/payment/financial-documents': {
        accounts: [{ billAccountCode: '6', bills: [other, chosen] }],
      },
    },
  });
  screen.getByText(text);
});

test('a sum from before is not offered while the operator is asked for the present one', async () => {
  const path = '/api/v1/payment/financial-documents';
  const owing = (totalAmount: number) => ({ accounts: [{ billAccountCode: '1', bills: [{ totalAmount }] }] });
  const { request } = await openGroup([...paymentsMainGroup, ...paymentMethodGroup], 'PaymentsMainView', {
    answers: {
      ...newGateway,
      'GET /api/v1/sso/client': { accounts: [account('1')] },
      [`GET ${path}`]: owing(100),
    },
  });
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  // Taken before it is replaced; read inside the new function, it would call itself without end.
  const answer = request.getMockImplementation()!;
  let tell: (answer: Response) => void = jest.fn();
  // The request for the bills hangs until `tell` is called, while the others are answered as
  // before.
  request.mockImplementation((url, options) =>
    url.startsWith(path) ? new Promise((resolve) => (tell = resolve)) : answer(url, options),
  );

  await press('Przejdź do płatności');
  // 101,50 zł would be the old 100 with its commission. The new debt of 20 gives 20.30.
  expect(screen.queryByText('101,50 zł')).toBeNull();
  tell(Response.json(owing(20)));
  await settle();
  screen.getByText('20,30 zł');
});

// The answers lack the transaction, so starting it fails and the error screen opens with a way to
// retry.
test('a payment that the operator refuses to start opens no page', async () => {
  const { opened } = await openMethods(newGateway);
  await press('Przejdź do płatności');
  expect(opened).toHaveBeenLastCalledWith('DataLoadErrorView', { onPress: expect.any(Function) });
});

describe('once the page is done', () => {
  const statusPath = '/api/v1/payment/transaction/status?id=7';

  // Going to the callback address is how the page reports that it is done.
  const comeBack = () => shownPage().onNavigate('/api/web/v1/payment/transaction?ok');
  const pressBack = () => globalThis.simulatedDevice?.pressBack?.();

  // Starts payment 7 and leaves its page, by the callback unless told otherwise. `count` tells how
  // often the status of this very payment was asked for.
  async function pay(status: unknown, leave = comeBack) {
    const view = await openMethods({
      ...newGateway,
      ...transaction,
      'GET /api/v1/payment/transaction/status': status,
    });
    await press('Przejdź do płatności');
    act(leave);
    await settle();
    const count = () => view.request.mock.calls.filter(([url]) => url === statusPath).length;
    return { ...view, count };
  }
  // Settles after moving the clock, so that answers requested meanwhile have reached the screen.
  const pass = async (ms: number) => {
    await act(() => jest.advanceTimersByTimeAsync(ms));
    await settle();
  };

  // One request is enough in each case, an empty answer included: a minute later the screen is the
  // same and nothing more was asked.
  test.each([
    [{ status: 'success' }, 'Dziękujemy za wpłatę!'],
    [{ status: 'error' }, 'Płatność nieudana'],
    [undefined, 'Przepraszamy, nie udało się pobrać informacji o Twojej płatności'],
  ])('the answer %j says how it ended', async (status, title) => {
    const { count } = await pay(status);
    screen.getByRole('header', { name: title });
    await pass(60_000);
    screen.getByRole('header', { name: title });
    expect(count()).toBe(1);
  });

  test('no word in 40 seconds ends the wait, and what was owed is asked for again', async () => {
    const { count, cache } = await pay({ status: 'new' });
    // Put into the cache by hand, since no screen here loads it; it shows when the money topics
    // are marked stale.
    cache.setQueryData([...topics.money, 'client-balance'], { amount: 100 });
    await pass(39_000);
    screen.getByRole('header', { name: 'Trwa weryfikacja Twojej płatności...' });
    // While the payment is pending the balance is left alone. Leaving that stage runs the cleanup
    // in `PaymentScreens`, which marks it stale.
    expect(cache.getQueryState([...topics.money, 'client-balance'])?.isInvalidated).toBe(false);
    await pass(1000);
    screen.getByRole('header', { name: /^Przepraszamy/ });
    // Three requests in the whole wait, the first one included.
    expect(count()).toBe(3);
    expect(cache.getQueryState([...topics.money, 'client-balance'])?.isInvalidated).toBe(true);
  });

  // The message names no transaction, so its `success` proves nothing about this payment: the
  // screen goes on waiting after the first message, and after the second it shows the `error` that
  // the status query returned.
  test('a push message about some payment is a reason to ask how this one ended', async () => {
    const answer = { status: 'new' };
    await pay(answer);
    const receive = async (messageId: string) => {
      const data = { operation: 'payment', status: 'success' };
      act(() => globalThis.simulatedDevice?.receivePush?.({ messageId, data }));
      await settle();
    };
    await receive('a top-up');
    screen.getByRole('header', { name: /^Trwa/ });
    // The simulated network answers with this same object, so the change is seen by the next
    // request.
    answer.status = 'error';
    await receive('this one');
    screen.getByRole('header', { name: 'Płatność nieudana' });
  });

  // The back key asks for the status once. An ended payment shows its outcome, while `new` leads
  // back to the choice of a method, and no further requests follow in either case.
  test.each([
    ['success', 'Dziękujemy za wpłatę!'],
    ['error', 'Płatność nieudana'],
    ['new', 'Wybierz metodę płatności'],
  ])('whoever goes back from it hears how the payment ended, if it has: %s', async (status, title) => {
    const { count } = await pay({ status }, pressBack);
    screen.getByRole('header', { name: title });
    await pass(60_000);
    screen.getByRole('header', { name: title });
    expect(count()).toBe(1);
  });

  // A 504 with a page of HTML says nothing about the payment, which may have been made. So both
  // ways of leaving lead to the wait, and the status is asked for again.
  test.each([
    ['its return', comeBack],
    ['the back key', pressBack],
  ])('after %s a lost answer is asked for again, and a link waits for the outcome', async (_way, leave) => {
    const { request } = await pay(new Response('<h1>504</h1>', { status: 504 }), leave);
    const follow = jest.fn();
    // `whenFree` holds the callback back while the payment screen is held, and lets it run once
    // when the outcome is known.
    whenFree(follow);
    screen.getByRole('header', { name: /^Trwa/ });
    request.mockImplementation(() => Promise.resolve(Response.json({ status: 'success' })));
    expect(follow).not.toHaveBeenCalled();
    await pass(19_000);
    screen.getByRole('header', { name: 'Dziękujemy za wpłatę!' });
    expect(follow).toHaveBeenCalledTimes(1);
  });

  // The second payment gets its own address and transaction, so a flow that kept the state of the
  // first would show `/page` again.
  test('closing leads out, and the next payment is another one', async () => {
    const { request } = await pay({ status: 'new' });
    await press('Zamknij');
    request.mockImplementation(() => Promise.resolve(Response.json({ url: '/next', transactionId: '8' })));
    await press('Przejdź do płatności');
    expect(shownPage().url).toBe('/next');
  });
});

// Too short a history gives the fixed name. For tabs the last entry counts, and its key is cut at
// the first hyphen: `PaymentsMainView-x-y` becomes `PaymentsMainView`. A drawer's history is
// ignored, and the name of the route is used.
test.each([
  [{}, 'no_route_history'],
  [{ routes: [{ name: 'PaymentMethodInfoView' }] }, 'no_route_history'],
  [{ routes: [{ name: 'PostpaidPaymentView' }, { name: 'PaymentMethodInfoView' }] }, 'PostpaidPaymentView'],
  [
    {
      routes: [
        {
          name: 'AuthenticatedHomeView',
          state: { type: 'tab', history: [{ key: 'MainFlow-1' }, { key: 'PaymentsMainView-x-y' }] },
        },
        { name: 'PaymentMethodInfoView' },
      ],
    },
    'PaymentsMainView',
  ],
  [
    {
      routes: [
        {
          name: 'AuthenticatedHomeView',
          state: { type: 'drawer', history: [{ key: 'PaymentsMainView-x' }] },
        },
        { name: 'PaymentMethodInfoView' },
      ],
    },
    'AuthenticatedHomeView',
  ],
])('the way here is told from %j', (state, name) => {
  expect(getPreviousScreenName(state)).toBe(name);
});

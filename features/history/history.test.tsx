/*
 * Runs the history screens through their route group against prepared answers, with the clock
 * fixed. The tests cover payments, inactivity fees, free funds, refills and usage, and look at
 * what a customer would see or hear as well as at the requests sent. Shared helpers build dates,
 * client data and addresses, so that one number and one account run through the tests.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';

import { LoginType, SSOLoginSubtype, switchCurrentLoginContext, switchSsoLoginSubtype } from '@/core/store';
import { openGroup, press, settle } from '@/test/openGroup';

import { historyGroup } from './HistoryGroup';

/**
 * Months count from 0 here, so this is 31 March 2026 at noon, local time. The expected 'Dzisiaj,
 * 31 marca' and the ranges below depend on it.
 */
const now = new Date(2026, 2, 31, 12);
beforeEach(() => {
  jest.useFakeTimers({ now });
  jest.spyOn(console, 'info').mockImplementation();
});
// Gives the real clock back, so that the fixed one does not outlast its test.
afterEach(() => jest.useRealTimers());

const msisdn = '48600100103';
const context = { msisdn, billAccountCode: '1' };
const path = `/api/v1/subscription/${msisdn}`;
/**
 * Takes the month counted from 1 and builds the moment in local time. East of UTC, `at(3, 1, 0)`
 * is written as a moment in February, which shows whether the screens group by the local month.
 */
const at = (month: number, day: number, hour = 12) => new Date(2026, month - 1, day, hour).toISOString();
/**
 * Gives the matches in the order of the screen, which lets a test check sorting. The cast holds
 * only for elements whose children are a single string.
 */
const texts = (pattern: RegExp) => screen.getAllByText(pattern).map(({ props }) => props.children as string);

/**
 * `rest` lands beside `accounts`, so a `type` in it describes the customer and does not touch the
 * type of the account.
 */
const client = (type: string, rest: object = {}) => ({
  accounts: [{ billAccountCode: '1', type, subscriptions: [{ msisdn }], isAuthorized: true }],
  ...rest,
});

describe('payments', () => {
  // `amount` is left open on purpose of the tests: they pass a text, a number and nothing at all.
  const payment = (paymentDate: string, amount: unknown) => ({ paymentDate, amount, description: 'Pakiet' });
  // The answers are merged after the setting is spread, since otherwise a setting with answers of
  // its own would push out the history.
  const open = (history: unknown, setting: Parameters<typeof openGroup>[2] = {}) =>
    openGroup(historyGroup, 'PaymentHistoryView', {
      context,
      ...setting,
      answers: { 'GET /api/v1/payment/history': history, ...setting.answers },
    });

  test('stand month by month, newest first, with what they come to', async () => {
    // The payments come unsorted and close to the edges of their months. March adds up the text
    // '1.5' and the number 10 to 11,50, while 28 February at 23:00 stays in February with 7,00.
    await open({
      history: [payment(at(3, 1, 0), '1.5'), payment(at(2, 28, 23), 7), payment(at(3, 31), 10)],
    });
    expect(texts(/2026$/)).toEqual(['marzec 2026', 'luty 2026']);
    expect(texts(/^\d+ (mar|lut)$/)).toEqual(['31 mar', '1 mar', '28 lut']);
    expect(texts(/^Łącznie/)).toEqual(['Łącznie: 11,50 zł', 'Łącznie: 7,00 zł']);
    expect(screen.getAllByRole('button', { name: 'Historia doładowań' })).toHaveLength(1);
  });

  test('that cannot be had can be asked for again', async () => {
    const { request } = await open(undefined);
    // Only growth is checked later on, so it does not matter how often the first load has asked.
    const asked = () => request.mock.calls.filter(([url]) => url.includes('/payment/history')).length;
    const before = asked();
    await press('Spróbuj ponownie');
    expect(asked()).toBeGreaterThan(before);
  });

  test('of an instalment agreement lead neither to refills nor to usage', async () => {
    // This context has an agreement and no number, so nothing may be asked under `/subscription/`
    // and no button may lead to screens that need a number.
    const { request } = await open(
      { history: [payment(at(3, 1), 5)] },
      { context: { agreementId: 'RAT/1', billAccountCode: '1' } },
    );
    screen.getByText('marzec 2026');
    expect(screen.queryByRole('button', { name: /Historia doładowań|Wykorzystanie/ })).toBeNull();
    expect(request.mock.calls.filter(([url]) => url.includes('/subscription/'))).toEqual([]);
  });

  test('without a date or an amount stand last and count as nothing', async () => {
    // The payment of 2 March has no amount and adds nothing to the 5,00 of its month. The one
    // without a date forms a group of its own at the end, with a total of 0,00.
    await open({
      history: [{ description: 'Bez daty' }, payment(at(3, 1), 5), payment(at(3, 2), undefined)],
    });
    expect(texts(/^Łącznie/)).toEqual(['Łącznie: 5,00 zł', 'Łącznie: 0,00 zł']);
    expect(screen.queryByText(/NaN|Invalid/)).toBeNull();
    screen.getByText('Bez daty');
  });

  test('stay in sight when the usage is not for those who have not signed in themselves', async () => {
    // With an automatic login the usage asks for a proper one. Turning that down must leave the
    // payments on the screen.
    await open(
      { history: [payment(at(3, 1), 5)] },
      { actions: [switchCurrentLoginContext(LoginType.AUTOMATIC)] },
    );
    await press('Wykorzystanie');
    screen.getByText('Wymagane jest zalogowanie');
    await press('Nie teraz');
    screen.getByText('marzec 2026');
  });
});

test('fees for inactivity stand with the days of their month', async () => {
  // The footer names the whole month and not the day of the fee: 5 January gives 1 - 31, and 28
  // February gives 1 - 28. The later month comes first although it was answered last.
  const fee = (paymentDate: string) => ({ paymentDate, amount: 9, description: 'Opłata' });
  const { request } = await openGroup(historyGroup, 'PrepaidFeeInformationView', {
    context,
    answers: { 'GET /api/v1/payment/history': { history: [fee(at(1, 5)), fee(at(2, 28, 23))] } },
  });
  expect(texts(/^1 - /)).toEqual(['1 - 28 luty 2026', '1 - 31 styczeń 2026']);
  // Without this parameter the same address serves the ordinary payment history, so the prepared
  // answer alone would not show the difference.
  expect(request.mock.calls.some(([url]) => url.includes('chargeType=inactivity_fee'))).toBe(true);
});

describe('money left on the account', () => {
  // `said` is the operator's answer about refunds. Leaving it out lets a test see the texts that
  // the app brings along.
  const open = (type: string, said?: unknown) =>
    openGroup(historyGroup, 'FreeFundsView', {
      context,
      elsewhere: ['GenericWebView'],
      answers: { 'GET /api/v1/sso/client': client(type), [`GET ${path}/refund/available-forms`]: said },
    });

  // The flag at the end tells whether the reasons are listed, which happens for prepaid numbers.
  // The third row answers with a title only and must still end up with the built-in one.
  test.each([
    ['Prepaid', undefined, 'Wolne środki na koncie', true],
    ['Mix', undefined, 'Nadpłata na koncie', false],
    ['Prepaid', { title: 'Bez reszty' }, 'Wolne środki na koncie', true],
  ])('of a number of type %s, when the operator says %j', async (type, said, title, hasReasons) => {
    await open(type, said);
    screen.getByRole('header', { name: title });
    // `queryByText` gives null where `getByText` would throw, so presence and absence fit into one
    // comparison.
    expect(screen.queryByText('przechodzisz na abonament,') !== null).toBe(hasReasons);
  });

  test('leads to where the operator’s links do', async () => {
    // The second link has no `href` and the image holds no text, so neither has anywhere to lead.
    const content = 'Zobacz <a href="https://example.com/zwrot">zasady</a>, <a>inne</a> <img src="x">';
    const { opened } = await open('Prepaid', {
      title: 'Zwrot',
      content: 'Treść',
      optionsTitle: 'Możliwości',
      options: [{ order: 1, title: 'Wniosek', content }],
    });
    fireEvent.press(screen.getByRole('link', { name: 'inne' }));
    fireEvent.press(screen.getByRole('link', { name: 'zasady' }));
    await settle();
    // Comparing the full list of calls also proves that pressing 'inne' opened nothing.
    expect(opened.mock.calls).toEqual([['GenericWebView', { url: 'https://example.com/zwrot' }]]);
  });
});

test('refills stand month by month and say whether they brought a bonus', async () => {
  // The refills are answered oldest first and lie on both sides of a new year. Sorting by the
  // month number alone would put December 2025 before January 2026.
  const refill = (created: string, bonus: boolean) => ({ created, bonus, description: 'Online', amount: 25 });
  await openGroup(historyGroup, 'RefillsHistoryView', {
    context,
    answers: {
      [`GET ${path}/refills/history`]: {
        history: [refill('2025-12-30T10:00:00Z', false), refill('2026-01-02T10:00:00Z', true)],
      },
    },
  });
  expect(texts(/^\D+ 202\d$/)).toEqual(['styczeń 2026', 'grudzień 2025']);
  // The bonus is told by a tick without text, so the labels are read instead. The query trims a
  // label before matching, which is why the pattern ends at the full stop while the compared
  // values keep their last space.
  expect(
    screen.getAllByLabelText(/^(Bonus|Brak bonusu)\.$/).map((one) => one.props.accessibilityLabel),
  ).toEqual(['Bonus. ', 'Brak bonusu. ']);
  screen.getByLabelText('Data, 2 stycznia.');
});

describe('usage', () => {
  // There is no entry for messages, yet their row is expected on the screen. The 3725 seconds of
  // calls are 1 hour, 2 minutes and 5 seconds, and 1.456 GB is shown rounded as 1,46.
  const summary = {
    usages: [
      { connectionType: 'data', usage: 1.456, unit: 'GB', amount: 0 },
      { connectionType: 'voice', usage: 3725, amount: 1.23 },
    ],
  };
  // A free call. The history below repeats it a day earlier at a price of 1.23, so the filter for
  // paid calls has one day to hide and one to keep.
  const call = { date: at(3, 31, 9), usage: 65, amount: 0, description: '48600111222' };
  const answers = {
    'GET /api/v1/sso/client': client('Postpaid'),
    [`GET ${path}/packages/accumulated-usages`]: summary,
    [`GET ${path}/packages/voice/usages/history`]: {
      history: [call, { ...call, date: at(3, 30, 9), amount: 1.23 }],
    },
  };

  test('of a range that the customer chooses leads to each single call', async () => {
    const { request } = await openGroup(historyGroup, 'UsageHistorySummaryPostpaidView', {
      context,
      answers,
    });
    // Keeps the search inside the row for data, as other rows may show the same price.
    const data = within(screen.getByRole('button', { name: 'Internet' }));
    data.getByText('1,46 GB');
    data.getByText('0,00 zł');
    screen.getByRole('button', { name: 'SMS i MMS' });
    await press('Ostatnie 30 dni');
    await press('Ostatnie 7 dni', 'radio');
    await press('Gotowe');
    // Seven days back from 31 March is 24 March.
    screen.getByText('24 marca - dzisiaj');

    await press(/^1 godz\. 2 min\./);
    screen.getByText('Dzisiaj, 31 marca');
    screen.getByText('Poniedziałek, 30 marca');
    // Taken before the box is ticked, to show that the filter works on the calls already loaded
    // and sends no request.
    const count = request.mock.calls.length;
    await press('Pokaż tylko płatne', 'checkbox');
    expect(screen.queryByText('Dzisiaj, 31 marca')).toBeNull();
    screen.getByText('Poniedziałek, 30 marca');
    expect(request.mock.calls).toHaveLength(count);
  });

  test('that is paid is found on later pages, though the first shows none', async () => {
    // The link starts with `/v1`, while the page is answered under `/api/v1`, so following it also
    // depends on the prefix being added. The query is not part of the answer's key.
    const first = { history: [call], links: { next: `/v1/subscription/${msisdn}/later?page=2` } };
    await openGroup(historyGroup, 'UsageHistoryDetailsView', {
      context,
      answers: {
        ...answers,
        [`GET ${path}/packages/voice/usages/history`]: first,
        [`GET ${path}/later`]: { history: [{ ...call, date: at(3, 5), amount: 0.01 }] },
      },
    });
    // The first page holds a free call only, so ticking the box has to fetch on until something
    // paid turns up. A price of 0.01 is enough to count.
    await press('Pokaż tylko płatne', 'checkbox');
    within(screen.getByLabelText(/^Opłata.*0,01 zł$/)).getByText('0,01 zł');
  });

  test('says below the days that came when the next page did not, or that nothing was paid', async () => {
    jest.spyOn(console, 'error').mockImplementation();
    const next = { next: `/v1/subscription/${msisdn}/later?page=2` };
    // Nothing is prepared for the `later` address, so the second page fails while the first one
    // stays on the screen.
    const { request } = await openGroup(historyGroup, 'UsageHistoryDetailsView', {
      context,
      answers: {
        ...answers,
        [`GET ${path}/packages/voice/usages/history`]: { history: [call], links: next },
      },
    });
    screen.getByText('Dzisiaj, 31 marca');
    const asked = () => request.mock.calls.filter(([url]) => url.includes('/later')).length;
    const before = asked();
    await press('Pokaż tylko płatne', 'checkbox');
    // Ticking the box must not repeat the failed request by itself. Nor may the screen say that
    // nothing was paid as long as a page is still lacking.
    expect(asked()).toBe(before);
    expect(screen.queryByText('W tym okresie nie było niczego płatnego.')).toBeNull();

    // Answers just the next request. The empty page completes the list, and only now is it certain
    // that no call was paid.
    request.mockResolvedValueOnce(Response.json({ history: [] }));
    await press('Spróbuj ponownie');
    screen.getByText('W tym okresie nie było niczego płatnego.');
    // The second press takes the tick away, and the free call comes back.
    await press('Pokaż tylko płatne', 'checkbox');
    screen.getByText('Dzisiaj, 31 marca');
  });

  test('that nobody counts leads to the service that does', async () => {
    // The error code, and not merely the status 400, tells that counting is switched off.
    // `elsewhere` names a route outside this group, so that the way there can be observed.
    const { opened } = await openGroup(historyGroup, 'UsageHistorySummaryPostpaidView', {
      context,
      elsewhere: ['DeeplinkProductsView'],
      answers: {
        ...answers,
        [`GET ${path}/packages/accumulated-usages`]: Response.json(
          { status: 400, errors: [{ code: 'usage_history_inactive' }] },
          { status: 400 },
        ),
      },
    });
    await press(/^Nie masz włączonego bieżącego użycia/);
    expect(opened).toHaveBeenLastCalledWith('DeeplinkProductsView', { data: { id: 'VEVER' } });
  });

  // Only a business customer with basic access is asked to sign in; changing either of the two
  // values is enough to prevent it.
  test.each([
    ['business', 'basic', true],
    ['business', 'full', false],
    ['individual', 'basic', false],
  ])('refused to a customer of type %s and level %s', async (type, accessLevel, asked) => {
    // The login subtype and the refusal with 403 are the same in each row, so the outcome depends
    // on the client data alone.
    await openGroup(historyGroup, 'UsageHistoryDetailsView', {
      context,
      actions: [switchSsoLoginSubtype(SSOLoginSubtype.BUSINESS)],
      answers: {
        ...answers,
        'GET /api/v1/sso/client': client('Postpaid', { type, accessLevel }),
        [`GET ${path}/packages/voice/usages/history`]: Response.json({ status: 403 }, { status: 403 }),
      },
    });
    const isAsked = screen.queryByText('Wymagane jest zalogowanie eHasłem') !== null;
    expect(isAsked).toBe(asked);
    // The other rows have no question to turn down.
    if (!isAsked) return;
    // Here is no screen below to go back to.
    jest.spyOn(console, 'error').mockImplementationOnce(() => undefined);
    await press('Nie teraz');
    expect(screen.queryByText('Wymagane jest zalogowanie eHasłem')).toBeNull();
  });
});

/*
 * Opens the history screens with prepared answers, under a clock that stands at `now`, and checks
 * what the customer reads and which requests go out. The answers are keyed by method and path
 * without the query. Where an answer has to change midway, the test alters the very object that it
 * handed to `openGroup`, and must do so before anything asks again.
 */
import { fireEvent, screen, within } from '@testing-library/react-native';

import { makeStale, touchedBy } from '@/core/api';
import { SSOLoginSubtype, switchSsoLoginSubtype } from '@/core/store';
import { openGroup, press, settle } from '@/test/openGroup';

import { historyGroup } from '../HistoryGroup';
import { at, client, context, msisdn, now, path } from '../testing/march';

beforeEach(() => {
  // The clock has to stand before a screen opens, because the ranges and the word "Dzisiaj" are
  // both worked out from the current time.
  jest.useFakeTimers({ now });
});
afterEach(() => jest.useRealTimers());

describe('usage', () => {
  // There is no entry for `sms_mms`, yet its button is expected all the same. The 1.456 GB are
  // rounded to two decimals and read "1,46 GB".
  const summary = {
    usages: [
      { connectionType: 'data', usage: 1.456, unit: 'GB', amount: 0 },
      { connectionType: 'voice', usage: 3725, amount: 1.23 },
    ],
  };
  // A free call. The tests spread it and change the date or the amount, so whatever is paid in
  // them is paid by their own override.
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
    const data = within(screen.getByRole('button', { name: 'Internet' }));
    data.getByText('1,46 GB');
    data.getByText('0,00 zł');
    screen.getByRole('button', { name: 'SMS i MMS' });
    await press('Ostatnie 30 dni');
    await press('Ostatnie 7 dni', 'radio');
    await press('Gotowe');
    // Seven days back from 31 March is 24 March.
    screen.getByText('24 marca - dzisiaj');

    // 3725 seconds are 1 hour, 2 minutes and 5 seconds; from an hour on the seconds are left out.
    await press(/^1 godz\. 2 min\./);
    screen.getByText('Dzisiaj, 31 marca');
    screen.getByText('Poniedziałek, 30 marca');
    // The filter works on the pages already loaded. Counting the requests before and after shows
    // that the box asks the operator for nothing.
    const count = request.mock.calls.length;
    await press('Pokaż tylko płatne', 'checkbox');
    expect(screen.queryByText('Dzisiaj, 31 marca')).toBeNull();
    screen.getByText('Poniedziałek, 30 marca');
    expect(request.mock.calls).toHaveLength(count);
  });

  test('that is paid is found on later pages, though the first shows none', async () => {
    // `next` leaves out the leading "/api", which the query puts back, so this address is answered
    // by the `/later` entry below.
    const first = { history: [call], links: { next: `/v1/subscription/${msisdn}/later?page=2` } };
    await openGroup(historyGroup, 'UsageHistoryDetailsView', {
      context,
      answers: {
        ...answers,
        [`GET ${path}/packages/voice/usages/history`]: first,
        [`GET ${path}/later`]: { history: [{ ...call, date: at(3, 5), amount: 0.01 }] },
      },
    });
    // The only call of the first page is free, so the filter leaves an empty list. The second page
    // has to be fetched without any scrolling, or the fee of 0.01 would never show.
    await press('Pokaż tylko płatne', 'checkbox');
    within(screen.getByLabelText(/^Opłata.*0,01 zł$/)).getByText('0,01 zł');
  });

  test('says below the days that came when the next page did not, or that nothing was paid', async () => {
    // The next page has no answer here, so its request fails. The silent mock keeps what is logged
    // about that out of the test's output.
    jest.spyOn(console, 'error').mockImplementation();
    const next = { next: `/v1/subscription/${msisdn}/later?page=2` };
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
    // A failed page is not asked for again by itself, even though the filter has just emptied the
    // list; otherwise every failure would start the next attempt.
    expect(asked()).toBe(before);
    // With a page still missing nobody knows whether something was paid, so the screen must not
    // claim that nothing was.
    expect(screen.queryByText('W tym okresie nie było niczego płatnego.')).toBeNull();

    // Serves the retry alone. The page is empty and names no next one, so the list is now complete
    // and the sentence may appear.
    request.mockResolvedValueOnce(Response.json({ history: [] }));
    await press('Spróbuj ponownie');
    screen.getByText('W tym okresie nie było niczego płatnego.');
    await press('Pokaż tylko płatne', 'checkbox');
    screen.getByText('Dzisiaj, 31 marca');
  });

  test('is not at its end while the days that came are asked for anew', async () => {
    // One call a day, from 31 back to 12 March, with a further page behind them.
    const days = Array.from({ length: 20 }, (_, day) => ({ ...call, date: at(3, 31 - day, 9) }));
    const first = `GET ${path}/packages/voice/usages/history`;
    const slow: Record<string, unknown> = {
      ...answers,
      [first]: { history: days, links: { next: `/v1/subscription/${msisdn}/later?page=2` } },
      [`GET ${path}/later`]: { history: [] },
    };
    const { cache, request } = await openGroup(historyGroup, 'UsageHistoryDetailsView', {
      context,
      answers: slow,
    });
    // A promise that never settles keeps the reload of the first page under way for the rest of
    // the test, while the days that came before stay on the screen.
    slow[first] = new Promise(() => undefined);
    void cache.invalidateQueries();
    await settle();
    await press('Pokaż tylko płatne', 'checkbox');
    expect(screen.queryByText('W tym okresie nie było niczego płatnego.')).toBeNull();
    await press('Pokaż tylko płatne', 'checkbox');
    // Reaching the end is held back only by a next page that is loading or has failed, not by a
    // reload of the earlier ones, so `/later` must be asked for now.
    fireEvent(screen.getByText('Dzisiaj, 31 marca'), 'endReached');
    await settle();
    expect(request).toHaveBeenLastCalledWith(expect.stringContaining('/later'), expect.anything());
  });

  test('that costs something is added up, also where the operator sends amounts as text', async () => {
    // Added as they come, the texts would be joined to "0.500.30"; they have to become numbers
    // first to make 0.80.
    const history = [
      { ...call, amount: '0.50' },
      { ...call, amount: '0.30' },
    ];
    await openGroup(historyGroup, 'UsageHistoryDetailsView', {
      context,
      answers: { ...answers, [`GET ${path}/packages/voice/usages/history`]: { history } },
    });
    screen.getByText('0,80 zł');
  });

  test('that nobody counts leads to the service that does, and is there once that was ordered', async () => {
    const sums = `GET ${path}/packages/accumulated-usages`;
    const inactive = { status: 400, errors: [{ code: 'usage_history_inactive' }] };
    const changing: Record<string, unknown> = {
      ...answers,
      [sums]: Response.json(inactive, { status: 400 }),
    };
    const { cache, opened } = await openGroup(historyGroup, 'UsageHistorySummaryPostpaidView', {
      context,
      elsewhere: ['DeeplinkProductsView'],
      answers: changing,
    });
    const tile = screen.getByRole('button', { name: /^Nie masz włączonego bieżącego użycia/ });
    // The new sums must be in place before the old ones go stale, or the next request would meet
    // the refusal again. The usage keys begin with `topics.products`, so what touches products
    // reaches them too.
    changing[sums] = summary;
    makeStale(cache, touchedBy.products);
    fireEvent.press(tile);
    await settle();
    expect(opened).toHaveBeenLastCalledWith('DeeplinkProductsView', { data: { id: 'VEVER' } });
    // The screen of the service now lies on top, so the sums are found only when hidden elements
    // count as well.
    screen.getByText(/^1 godz\. 2 min\./, { includeHiddenElements: true });
  });

  test('that nobody counts is no failure where the customer comes for each single use', async () => {
    const refusal = { status: 400, errors: [{ code: 'usage_history_inactive' }] };
    // Makes a new response at each call, because the body of a response can be read only once and
    // two addresses are refused here.
    const refuse = () => Response.json(refusal, { status: 400 });
    const changing: Record<string, unknown> = {
      ...answers,
      [`GET ${path}/packages/accumulated-usages`]: refuse(),
      [`GET ${path}/packages/voice/usages/history`]: refuse(),
    };
    const { cache } = await openGroup(historyGroup, 'UsageHistoryDetailsView', {
      context,
      answers: changing,
    });
    screen.getByRole('button', { name: /^Nie masz włączonego bieżącego użycia/ });

    // Overwrites both refusals in the object that the open screen is answered from.
    Object.assign(changing, answers);
    makeStale(cache, touchedBy.products);
    await settle();
    screen.getByText('Dzisiaj, 31 marca');
  });

  // The last column says whether the e-password is asked for. A 417 is enough by itself; a 403
  // counts only for a business at a weak level, so "full" and "individual" each turn it down.
  test.each([
    ['business', 'basic', 403, true],
    ['business', 'basic', 417, true],
    ['business', 'full', 403, false],
    ['individual', 'basic', 403, false],
  ])('refused to a customer of type %s and level %s with %s', async (type, accessLevel, status, asked) => {
    await openGroup(historyGroup, 'UsageHistoryDetailsView', {
      context,
      actions: [switchSsoLoginSubtype(SSOLoginSubtype.BUSINESS)],
      answers: {
        ...answers,
        'GET /api/v1/sso/client': client('Postpaid', { type, accessLevel }),
        [`GET ${path}/packages/voice/usages/history`]: Response.json({ status }, { status }),
      },
    });
    // The query gives null instead of throwing, so one test can serve the rows that ask and those
    // that do not.
    const isAsked = screen.queryByText('Wymagane jest zalogowanie eHasłem') !== null;
    expect(isAsked).toBe(asked);
    if (!isAsked) return;
    // Here is no screen below to go back to.
    jest.spyOn(console, 'error').mockImplementationOnce(() => undefined);
    await press('Nie teraz');
    expect(screen.queryByText('Wymagane jest zalogowanie eHasłem')).toBeNull();
  });
});

/*
 * Opens the payment screens with prepared answers and checks what a user reads on them: order,
 * month headings, totals, retry, and the way to usage and refills. The clock is fixed for each
 * test, because headings and ranges depend on the current date, and real timers are put back
 * afterwards.
 */
import { screen } from '@testing-library/react-native';

import { LoginType, switchCurrentLoginContext } from '@/core/store';
import { openGroup, press } from '@/test/openGroup';

import { historyGroup } from '../HistoryGroup';
import { at, context, now, texts } from '../testing/march';

beforeEach(() => {
  jest.useFakeTimers({ now });
});
afterEach(() => jest.useRealTimers());

describe('payments', () => {
  // The amount is unknown so that tests can pass text, a number or nothing at all.
  const payment = (paymentDate: string, amount: unknown) => ({ paymentDate, amount, description: 'Pakiet' });
  // The default context comes before the spread, so a test can replace it. Answers come after it
  // and are merged, so a test that adds its own keeps the payment history.
  const open = (history: unknown, setting: Parameters<typeof openGroup>[2] = {}) =>
    openGroup(historyGroup, 'PaymentHistoryView', {
      context,
      ...setting,
      answers: { 'GET /api/v1/payment/history': history, ...setting.answers },
    });

  test('stand month by month, newest first, with what they come to', async () => {
    // The answer is out of order on purpose. March adds the text '1.5' to the number 10 and gives
    // 11,50, so amounts must be summed as numbers. The payments at 0:00 on 1 March and 23:00 on 28
    // February check that months are split by local time.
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
    // Counts the calls when it is run, so the same function serves before and after the retry.
    const asked = () => request.mock.calls.filter(([url]) => url.includes('/payment/history')).length;
    const before = asked();
    await press('Spróbuj ponownie');
    expect(asked()).toBeGreaterThan(before);
  });

  test('of an instalment agreement lead neither to refills nor to usage', async () => {
    const { request } = await open(
      { history: [payment(at(3, 1), 5)] },
      { context: { agreementId: 'RAT/1', billAccountCode: '1' } },
    );
    screen.getByText('marzec 2026');
    expect(screen.queryByRole('button', { name: /Historia doładowań|Wykorzystanie/ })).toBeNull();
    expect(request.mock.calls.filter(([url]) => url.includes('/subscription/'))).toEqual([]);
  });

  test('without a date or an amount stand last and count as nothing', async () => {
    // The undated payment is sorted as time 0 and forms a second group with a total of 0,00. The
    // one without an amount stays in March and leaves its total at 5,00.
    await open({
      history: [{ description: 'Bez daty' }, payment(at(3, 1), 5), payment(at(3, 2), undefined)],
    });
    expect(texts(/^Łącznie/)).toEqual(['Łącznie: 5,00 zł', 'Łącznie: 0,00 zł']);
    expect(screen.queryByText(/NaN|Invalid/)).toBeNull();
    screen.getByText('Bez daty');
  });

  test('stay in sight when the usage is not for those who have not signed in themselves', async () => {
    await open(
      { history: [payment(at(3, 1), 5)] },
      { actions: [switchCurrentLoginContext(LoginType.AUTOMATIC)] },
    );
    // Declining the login must leave the segment unchanged, so the month is still there.
    await press('Wykorzystanie');
    screen.getByText('Wymagane jest zalogowanie');
    await press('Nie teraz');
    screen.getByText('marzec 2026');
  });
});

test('fees for inactivity stand with the days of their month', async () => {
  const fee = (paymentDate: string) => ({ paymentDate, amount: 9, description: 'Opłata' });
  const { request } = await openGroup(historyGroup, 'PrepaidFeeInformationView', {
    context,
    answers: { 'GET /api/v1/payment/history': { history: [fee(at(1, 5)), fee(at(2, 28, 23))] } },
  });
  // The title spans the whole month, 1 to 28 for February, although its only fee is from the 28th.
  expect(texts(/^1 - /)).toEqual(['1 - 28 luty 2026', '1 - 31 styczeń 2026']);
  expect(request.mock.calls.some(([url]) => url.includes('chargeType=inactivity_fee'))).toBe(true);
});

/*
 * Checks where the dashboard's top-up button leads: straight to the web page, or to the payments
 * screen when there are several numbers to choose from. The hook needs a component to run in, so
 * TopUp wraps it in a button that replaces the dashboard's content. Pages opened outside the app
 * gather in device.opened, while screens opened inside it are seen by the opened mock.
 */
import { focusManager } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { topics } from '@/core/api';
import { LoginType, switchCurrentLoginContext } from '@/core/store';
import { device } from '@/platform/simulatedDevice';
import { PrimaryButton } from '@/ui-kit';
import { account } from '@/test/account';
import { settle } from '@/test/openGroup';

import { openDashboard } from '../openDashboard';
import { usePrepaidTopUp } from './usePrepaidTopUp';

const TopUp = () => <PrimaryButton onPress={usePrepaidTopUp()}>Doładuj</PrimaryButton>;
const answers = { 'GET /api/v1/account/billing-account/2/email': { email: 'jan@example.com' } };
const postpaid = account('1');
const prepaid = account('2', { type: 'Prepaid' });
const mix = account('3', { type: 'Mix' });

// The operator's pages lie beside the app.
Object.assign(globalThis, { location: { origin: 'https://tarvik.example' } });

// The list of opened pages is shared between tests, so it is emptied before each one.
beforeEach(() => {
  jest.useFakeTimers();
  device.opened = [];
});
afterEach(() => jest.useRealTimers());

async function topUp(setting: Parameters<typeof openDashboard>[1]) {
  const view = await openDashboard('MainCommonView', { component: TopUp, answers, ...setting });
  fireEvent.press(screen.getByRole('button', { name: 'Doładuj' }));
  await settle();
  return view;
}

// An automatic login goes straight there even with two numbers, taking the first. The phone is
// sent without the leading 48. With no topped-up number there is neither phone nor email, and the
// query starts with utm_source.
test.each([
  ['a single prepaid number', LoginType.SSO, [postpaid, prepaid], '?phone=600100102&email=jan@example.com&'],
  ['a recognised customer', LoginType.AUTOMATIC, [prepaid, mix], '?phone=600100102&email=jan@example.com&'],
  ['a recognised customer without one', LoginType.AUTOMATIC, [postpaid], '?utm_source'],
])('%s goes straight to the top-up page', async (_who, login, accounts, query) => {
  const { opened } = await topUp({ accounts, actions: [switchCurrentLoginContext(login)] });
  expect(device.opened).toEqual([expect.stringContaining(`/doladowanie${query}`)]);
  expect(opened).not.toHaveBeenCalled();
});

// Five minutes pass before the return, so the refresh must not depend on a short timer. The value
// is cached just before the focus changes, under a key that starts with topics.money, and has to
// end up invalidated.
test('what is left is asked for anew when the customer comes back, however long it took to pay', async () => {
  const { cache } = await topUp({ accounts: [prepaid] });
  await act(() => jest.advanceTimersByTimeAsync(5 * 60_000));
  const left = [...topics.money, 'left'];
  cache.setQueryData(left, 5.2);
  // Leaves the app, comes back, then drops the manual focus state so that it does not leak into
  // other tests.
  for (const isInFront of [false, true, undefined]) focusManager.setFocused(isInFront);
  expect(cache.getQueryState(left)?.isInvalidated).toBe(true);
});

// The postpaid number comes first among the accounts but cannot be topped up, so the prepaid one
// is selected.
test('where there is a choice, the payments of the first number open', async () => {
  const { opened, getState } = await topUp({ accounts: [postpaid, prepaid, mix] });
  expect(device.opened).toEqual([]);
  expect(opened).toHaveBeenCalledWith('PaymentsMainView', {
    initialTab: 'prepaid',
    selectAllPostpaidBills: false,
  });
  expect(getState().user.context.msisdn).toBe('48600100102');
});

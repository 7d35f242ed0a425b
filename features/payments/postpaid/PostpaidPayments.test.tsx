/*
 * Checks what the payments tab says about an account for different pairs of answers: the financial
 * documents and the balance. The two come from separate requests, so several tests leave one out
 * to see what may still be claimed without it. A paid-up message needs both, while an unpaid bill
 * can be offered from the documents alone.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { logout, setUserContext, storeToken } from '@/core/store';
import { settle } from '@/test/openGroup';
import { renderScreen } from '@/test/renderScreen';

import { PostpaidPayments } from './PostpaidPayments';
import { billOf } from '../testing/openPayments';

const documents = 'GET /api/v1/payment/financial-documents';
const balance = 'GET /api/v1/account/billing-account/1/balance';

/**
 * Logs out first so that no state of an earlier test remains, then stores a token and selects
 * account 1, which the balance path and the documents both refer to. A request left out of answers
 * stands for data that did not arrive.
 */
async function open(answers: Record<string, unknown>, screenReader = false) {
  const view = renderScreen(<PostpaidPayments />, {
    device: { screenReader },
    actions: [
      logout(),
      storeToken({ access_token: 'TOKEN', expires_in: 300 }),
      setUserContext({ billAccountCode: '1', msisdn: '48600100101' }),
    ],
    answers,
  });
  await settle();
  return view;
}
const account = (bills: object[]) => ({ accounts: [{ billAccountCode: '1', bills }] });

// With a fixed clock, what is due and what is not does not depend on the day the tests run.
beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2025-09-10T12:00:00') });
});
afterEach(() => jest.useRealTimers());

test('says how the account stands and offers the unpaid bills, those that are due chosen', async () => {
  // June is paid in full, July was due three days ago, August is due in nine days. The two unpaid
  // bills make the 120 of the balance, and July alone the 40 overdue.
  const bills = [billOf(6, 35, -60, 35), billOf(7, 40, -3), billOf(8, 80, 9)];
  await open({
    [documents]: account(bills),
    [balance]: {
      balance: { amount: 120, overdueAmount: 40 },
      bills: bills.map((bill, i) => ({ ...bill, overdueAmount: i === 1 ? 40 : 0 })),
    },
  });
  // A debt is a positive amount in the answer but is shown with a minus.
  screen.getByText('-120,00 zł');
  screen.getByText(/w tym zaległość 40,00 zł/);
  expect(screen.queryByRole('checkbox', { name: /czerwiec/ })).toBeNull();
  expect(screen.getByRole('checkbox', { name: /lipiec/ })).toBeChecked();
  expect(screen.getByRole('checkbox', { name: /sierpień/ })).not.toBeChecked();

  // August is still unchecked, so this press checks everything instead of clearing it.
  fireEvent.press(screen.getByRole('checkbox', { name: 'Zaznacz wszystkie' }));
  expect(screen.getByRole('checkbox', { name: /sierpień/ })).toBeChecked();
  screen.getByRole('button', { name: 'Zapłać' });
});

test('reads the graph out: the five latest bills, oldest first', async () => {
  // Six bills in mixed order: March, the oldest, must fall out, and the other five must be read
  // from April to August.
  const bills = [8, 3, 4, 5, 6, 7].map((month) => billOf(month, month * 10, -3, month * 10));
  await open({ [documents]: account(bills), [balance]: { balance: { amount: 0 }, bills } }, true);
  // The rows can be read only after the chart's text version has been expanded.
  fireEvent.press(screen.getByRole('button', { name: /Rozwiń/ }));
  screen.getByText('kwiecień, 40,00 zł, Pozycja 1. z 5');
  screen.getByText('sierpień, 80,00 zł, Pozycja 5. z 5');
  screen.getByText('Wszystkie rachunki masz opłacone');
  screen.getByText('Do zapłaty: ');
});

test('bills can be paid although the balance is not known', async () => {
  await open({ [documents]: account([billOf(7, 40, -3)]) });
  expect(screen.getByRole('checkbox', { name: /lipiec/ })).toBeChecked();
  screen.getByText('Historia płatności i prognoza kosztów');
});

// The two answers disagree here: the balance is 0 while 40 is left on a bill. The bill must win,
// so it stays payable and no paid-up message appears.
test('a balance without a debt does not make an unpaid bill a paid one', async () => {
  await open({ [documents]: account([billOf(7, 40, -3)]), [balance]: { balance: { amount: 0 }, bills: [] } });
  screen.getByRole('checkbox', { name: /lipiec.*40,00 zł/ });
  expect(screen.queryByText('Wszystkie rachunki masz opłacone')).toBeNull();
  screen.getByRole('button', { name: 'Zapłać' });
});

test('money paid in before the first bill is no debt', async () => {
  // A negative balance is money in the customer's favour, so -20 is shown as +20,00.
  await open({ [documents]: account([]), [balance]: { balance: { amount: -20 }, bills: [] } });
  screen.getByText('+20,00 zł');
  screen.getByText(/^Nie masz jeszcze wystawionych rachunków/);
  screen.getByRole('button', { name: 'Wpłać' });
});

// In the first case the only bill is paid, yet the balance is missing; in the second the balance
// is 0, yet the bills are missing. Neither is enough to say that all is paid, so a retry is
// offered instead.
test.each([
  ['the balance', { [documents]: account([billOf(7, 40, -3, 40)]) }],
  ['the bills', { [balance]: { balance: { amount: 0, overdueAmount: 0 }, bills: [] } }],
])('without %s nothing is said to be paid', async (_what, answers) => {
  await open(answers);
  screen.getByRole('button', { name: 'Spróbuj ponownie' });
  expect(screen.queryByText(/Wszystkie rachunki|Nie masz jeszcze/)).toBeNull();
});

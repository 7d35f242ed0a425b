/*
 * Opens the dashboard's common view with chosen server answers and checks which way to pay it
 * offers. The first tests fix the texts and buttons for each kind of balance, the later ones press
 * the tile or the pay button and look at the navigation that follows. An answer given as undefined
 * stands for a request that brings no data.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { account } from '@/test/account';
import { settle } from '@/test/openGroup';

import { openDashboard } from '../openDashboard';

beforeEach(() => {
  jest.useFakeTimers();
});
// Real timers return after each test, so that the fake clock does not reach tests elsewhere.
afterEach(() => jest.useRealTimers());

const heading = 'Bieżący stan na Twoim Koncie Zorvo';
const openBalance = (balance?: object, bills?: object) =>
  openDashboard('MainCommonView', {
    accounts: [account('1'), account('2'), account('3', { type: 'Prepaid' })],
    answers: {
      'GET /api/v1/client/balance': balance,
      'GET /api/v1/payment/financial-documents': bills,
    },
  });

/**
 * Waits after the press, since the navigation may follow only once requests have been answered.
 */
async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

// The edge rows are a credit of 30 with 80 overdue, which reads as nothing owed, and 80 against
// 79.999999, which reads as wholly overdue although the numbers differ.
test.each([
  [0, 0, ['0,00 zł'], false],
  [-30, 80, ['0,00 zł'], false],
  [120.5, 0, ['-120,50 zł', 'nadchodząca płatność'], true],
  [80, 79.999999, ['-80,00 zł', 'zaległość'], true],
  [150, 50, ['-150,00 zł', /^w tym zaległość 50,00 zł/], true],
])('with %d due and %d of it late', async (amount, overdueAmount, texts, isOwed) => {
  await openBalance({ amount, overdueAmount });
  screen.getByRole('header', { name: heading });
  texts.forEach((text) => screen.getByText(text));
  // The first text is the amount and the rest describe the debt, so a row with the amount alone
  // expects no such words at all.
  expect(screen.queryAllByText(/zapłaty|płatność|zaległość/)).toHaveLength(texts.length - 1);
  // The two buttons are the tile, whose name begins with the minus sign, and the pay button. With
  // nothing owed neither may be there.
  expect(screen.queryAllByRole('button', { name: /^-|Opłać teraz/ })).toHaveLength(isOwed ? 2 : 0);
});

test.each([
  ['more late than due', { amount: 50, overdueAmount: 80 }],
  ['no answer', undefined],
])('with %s there is nothing to say', async (_name, balance) => {
  await openBalance(balance);
  expect(screen.queryByText(heading)).toBeNull();
});

test('what is due leads to the payments, every bill chosen', async () => {
  const { opened } = await openBalance({ amount: 10 });
  await press(/^-10,00 zł/);
  const params = { initialTab: 'postpaid', selectAllPostpaidBills: true, subView: true };
  expect(opened).toHaveBeenCalledWith('PaymentsMainView', params);
});

// Account 1 has 100 - 40 = 60 and 30 - 0 = 30 left, together 90. The third bill is overpaid by 5,
// which is not taken off the sum, and account 2 has no bills and so gets no entry.
test('what is left of each bill is paid, account by account', async () => {
  const { opened } = await openBalance(
    { amount: 90 },
    {
      accounts: [
        {
          billAccountCode: '1',
          bills: [
            { totalAmount: 100, totalPaidAmount: 40 },
            { totalAmount: 30, totalPaidAmount: 0 },
            { totalAmount: 10, totalPaidAmount: 15 },
          ],
        },
        { billAccountCode: '2' },
      ],
    },
  );
  await press('Opłać teraz');
  expect(opened).toHaveBeenCalledWith('PaymentMethodInfoView', {
    paymentDetails: [{ billAccountCode: '1', amount: 90 }],
    paymentMethodOperationType: 'MultiplePaymentOperator',
  });
});

test('where no bill is left to pay, the bills say so and no payment starts', async () => {
  const { opened } = await openBalance({ amount: 90 }, { accounts: [{ billAccountCode: '1', bills: [] }] });
  await press('Opłać teraz');
  expect(opened).toHaveBeenCalledWith('PaymentsMainView', { initialTab: 'postpaid' });
});

// The balance alone is not enough to pay: the bills request has no answer here, so an error text
// appears and no view opens.
test('without the bills nothing is paid, and the customer hears why', async () => {
  const { opened } = await openBalance({ amount: 90 });
  await press('Opłać teraz');
  screen.getByText(/^Przepraszamy wystąpił błąd techniczny/);
  expect(opened).not.toHaveBeenCalled();
});

test('whoever has only prepaid numbers is offered a top-up', async () => {
  await openDashboard('MainCommonView', { accounts: [account('1', { type: 'Mix' })] });
  screen.getByRole('button', { name: 'Doładuj konto' });
  expect(screen.queryByText(heading)).toBeNull();
});

/*
 * Checks how the payment screen proposes an amount, how ticking documents and typing change it,
 * and what is handed on to the next screen. The bills are built so that the sums tell them apart:
 * 80 is left for July, 20 for August, 300 for the other July bill. Each test opens the real screen
 * with prepared answers, and one replaces the cached answer while the screen stays open.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { press, settle } from '@/test/openGroup';
import { financialDocumentsKey, type FinancialBill } from '@/core/api';

import { nameBills } from '../bills/bills';
import { billOf, inDays, openPayments } from '../testing/openPayments';

const document = (documentId: string, amount: number, paidAmount = 0) => ({
  documentId,
  amount,
  paidAmount,
  createDate: '2025-08-01',
  paymentDate: inDays(9),
});
/**
 * The invoices add up to the bill's 90. F/0 is paid in full, which is the 10 already paid on the
 * bill, so 50 + 30 = 80 is left.
 */
const july = {
  ...billOf(7, 90, -3, 10),
  invoices: [document('F/0', 10, 10), document('F/1', 50), document('F/2', 30)],
};
const august = { ...billOf(8, 20, 9), invoices: [document('F/3', 20)] };
const june = { ...billOf(6, 70, -33), invoices: [document('F/4', 70)] };

/** Another number of the same account has its bill on the same day. */
const otherJuly = { ...billOf(7, 300, -3), invoices: [document('F/5', 300)] };

const documentsOf = (bills: object[]) => ({ accounts: [{ billAccountCode: '1', bills }] });

const all = [june, otherJuly, july, august];

/**
 * The ids come from nameBills run over the whole list, as the screen has to find the same ones.
 * Chosen bills are recognised by reference, so a test must pass the very objects that are in
 * bills.
 */
const open = (chosen: FinancialBill[], bills: FinancialBill[] = all) =>
  openPayments('PostpaidPaymentView', {
    params: {
      bills: nameBills(bills)
        .filter((_bill, position) => chosen.includes(bills[position]!))
        .map(({ billId }) => billId),
    },
    context: { billAccountCode: '1', msisdn: '48600100101' },
    answers: {
      'GET /api/v1/payment/financial-documents': documentsOf(bills),
      'GET /api/v1/account/billing-account/1/balance': { balance: { amount: 170 }, bills: [] },
      'GET /api/v1/payment/bank-transfer/details': { recipient: { name: 'Bank' } },
    },
  });

const field = () => screen.getByLabelText(/Kwota w złotych/);
const pay = () => screen.getByRole('button', { name: 'Przejdź do płatności' });

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('the amount follows the chosen documents until the customer types another', async () => {
  const { opened } = await open([july, august]);
  // 50 + 30 from July and 20 from August. F/0 has nothing left to pay, and F/4 and F/5 belong to
  // bills that were not chosen.
  expect(field().props.value).toBe('100,00');
  expect(screen.queryByText('F/0')).toBeNull();
  expect(screen.queryByText(/F\/[45]/)).toBeNull();

  fireEvent.press(screen.getByRole('checkbox', { name: /F\/2/ }));
  expect(field().props.value).toBe('70,00');
  fireEvent.changeText(field(), '250');
  // Ticking F/2 again throws away the typed 250 and returns to the sum of the documents.
  fireEvent.press(screen.getByRole('checkbox', { name: /F\/2/ }));
  expect(field().props.value).toBe('100,00');

  fireEvent.changeText(field(), '12,5');
  fireEvent.press(pay());
  // A typed amount does not change which bills are named: both ids go along with 12.5, and
  // isOwnAmount marks the amount as the customer's.
  expect(opened).toHaveBeenCalledWith('PaymentMethodInfoView', {
    paymentDetails: [{ billAccountCode: '1', amount: 12.5, bills: [expect.any(String), expect.any(String)] }],
    paymentMethodOperationType: 'SinglePaymentOperator',
    isOwnAmount: true,
  });
});

test('the choice holds while the same is owed, and begins anew with another sum', async () => {
  const { cache } = await open([july, august]);
  // Puts a new answer straight into the query cache, so the open screen gets new bill objects
  // without being mounted again.
  const answer = async (bills: object[]) => {
    const [query] = cache.getQueryCache().findAll({ queryKey: financialDocumentsKey });
    act(() => void cache.setQueryData(query!.queryKey, documentsOf(bills)));
    await settle();
  };
  fireEvent.press(screen.getByRole('checkbox', { name: /F\/2/ }));
  fireEvent.changeText(field(), '20,555');

  // The bill objects are new but the same sum is owed, so the unticked F/2 and the typed text both
  // stay.
  await answer([otherJuly, { ...july, installments: [] }, august]);
  expect(screen.getByRole('checkbox', { name: /F\/2/ })).not.toBeChecked();
  expect(field().props.value).toBe('20,555');

  const added = [...july.invoices, document('F/6', 5)];
  // F/6 adds 5, so 105 is owed. The earlier choice and the typed text are dropped, and everything
  // is ticked again.
  await answer([otherJuly, { ...july, totalAmount: 95, invoices: added }, august]);
  expect(screen.getByRole('checkbox', { name: /F\/2/ })).toBeChecked();
  expect(field().props.value).toBe('105,00');

  // With both bills paid nothing is owed and nothing is typed, so the banner appears without a
  // complaint about the amount.
  await answer([
    otherJuly,
    ...[july, august].map((bill) => ({ ...bill, totalPaidAmount: 200, invoices: [] })),
  ]);
  screen.getByText('Te rachunki są już opłacone');
  expect(screen.queryByText(/nie może być mniejsza/)).toBeNull();
});

/**
 * F/1 comes to 100 - 20 - 80 = 0, which leaves the 50 of F/2, the same as 130 - 80 on the bill.
 * Without the correction F/1 would add another 20 and the proposal would be 70.
 */
const corrected = { ...document('F/1', 100, 80), corrections: [{ documentId: 'K/1', amount: -20 }] };
test.each([
  ['one of its invoices corrected', [corrected, document('F/2', 50)]],
  ['no documents', undefined],
])('a bill with %s proposes what the list says is left', async (_what, invoices) => {
  const bill = { ...billOf(7, 130, -3, 80), invoices };
  await open([bill], [bill]);
  expect(field().props.value).toBe('50,00');
  expect(pay()).toBeEnabled();
  expect(screen.queryByText('F/1')).toBeNull();
});

test('whoever has chosen no bill is asked for all that is owed', async () => {
  // June is paid in full here, so 20 + 80 = 100 is owed. The list of bills handed on stays empty,
  // although the amount covers two of them.
  const { opened } = await open([], [august, { ...june, totalPaidAmount: 70 }, july]);
  expect(field().props.value).toBe('100,00');
  fireEvent.press(pay());
  const paymentDetails = [{ billAccountCode: '1', amount: 100, bills: [] }];
  expect(opened).toHaveBeenCalledWith('PaymentMethodInfoView', expect.objectContaining({ paymentDetails }));
});

test('less than 1 zł cannot be paid, and the field says so once something was typed', async () => {
  await open([], []);
  expect(pay()).toBeDisabled();
  expect(screen.queryByText(/nie może być mniejsza/)).toBeNull();

  fireEvent.changeText(field(), '0,99');
  screen.getByText(/nie może być mniejsza/);
  fireEvent.changeText(field(), '1,00');
  expect(pay()).toBeEnabled();
  await settle();
});

// Unreadable text in the field must lead to a transfer screen without an amount tile, while the
// recipient is still shown.
test('what cannot be read as an amount is not there to copy', async () => {
  await open([july]);
  fireEvent.changeText(field(), 'abc');
  await press('Dane do przelewu');
  screen.getByText('Bank');
  expect(screen.queryByText('Kwota')).toBeNull();
});

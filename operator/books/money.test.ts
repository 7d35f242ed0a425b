/*
 * Checks by requests alone that the operator's answers about money agree with each other, from
 * orders and payments to monthly top-ups and corrected invoices. openBooks signs a customer in and
 * returns helpers that pay, top up and read what is owed in four places. Each test names a world
 * of its own, and the helpers set the pending time to zero, so that a result can be read by the
 * very next request.
 */
import type { Bill } from '../records/money';
import { clientOf, codeOf } from '../test/client';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
// One test below sets the clock ahead; without this its date would carry over into the tests that
// follow.
afterEach(() => jest.useRealTimers());

/** A customer with one billed number, and what the operator says about its money in every place. */
async function openBooks(world: string) {
  const client = clientOf(world);
  // Must come before any order: with a pending time above zero the sums would be read before the
  // money has arrived.
  await client.ask('/operator/pace', { body: { pending: 0 } });
  const token = await client.token('ewa@example.com', 'haslo-ewy');
  const get = async (path: string) => (await client.ask(path, { token })).body;
  return {
    ...client,
    token,
    get,
    // Goes the whole way of a payment: creates the transaction, opens the page it points to, then
    // answers that page with success. What it returns is the page as it stood before the answer,
    // where the amount to pay can still be read.
    pay: async (amount: number, operatorId = 'op-1') => {
      const body = { operatorId, items: [{ billAccountCode: '20003001', amount }] };
      const { url } = (await client.ask('/api/v1/payment/transaction', { token, body })).body;
      const page = (await client.ask(url)).body as string;
      await client.ask(url, { form: { result: 'success' } });
      return page;
    },
    // The first request carries no code and has to be refused; the same order then goes out again
    // with the code that was last sent. So each top-up made through this helper also checks that
    // the code is asked for.
    topUp: async (type: string, amount: number) => {
      const path = '/api/v1/subscription/600300101/top-up';
      const body = { prepaidMsisdn: '48600200101', amount, type };
      expect(codeOf(await client.ask(path, { token, body }))).toBe('400 otp_verification_needed');
      return client.ask(path, { token, body: { ...body, otp: await client.lastCode() } });
    },
    /** What is owed, as each screen learns it. */
    owed: async () => {
      const account = await get('/api/v1/account/billing-account/20003001/balance');
      const { accounts } = await get('/api/v1/payment/financial-documents?billAccountCode=20003001');
      // Adds up what is still open on each bill, for comparison with the balances, which come as
      // one figure.
      const open = (bills: { totalAmount: number; totalPaidAmount: number }[]) =>
        bills.reduce((sum, one) => sum + one.totalAmount - one.totalPaidAmount, 0);
      return {
        client: (await get('/api/v1/client/balance')).amount,
        account: account.balance.amount,
        bills: open(account.bills),
        documents: open(accounts[0].bills),
      };
    },
  };
}
/**
 * Only the two balances can show a credit. After paying 50 too much they say -50, while the bills
 * and documents have nothing open and say 0.
 */
const everywhere = (amount: number) => ({
  client: amount,
  account: amount,
  bills: Math.max(0, amount),
  documents: Math.max(0, amount),
});

test('orders, payments and top-ups come to the same sum wherever the app looks', async () => {
  const { ask, token, get, pay, owed, topUp } = await openBooks('books');
  expect(await owed()).toEqual(everywhere(0));

  const order = { id: 'NET10', operation: 'activate', consentDecisions: [{ id: 'terms' }] };
  expect((await ask('/api/v1/subscription/600300101/product/change', { token, body: order })).status).toBe(
    200,
  );
  await topUp('single', 20);
  // 10 for the package and 20 for the other number's top-up, both on the same bill.
  expect(await owed()).toEqual(everywhere(30));

  await pay(10);
  expect(await owed()).toEqual(everywhere(20));
  await pay(70);
  expect(await owed()).toEqual(everywhere(-50));

  const { history } = await get(
    `/api/v1/payment/history?subscription=600300101&startDate=${new Date(Date.now() - 3_600_000).toISOString()}`,
  );
  // The newest payment comes first. The package and the top-up are missing because a billed
  // account's history lists only payments and card charges.
  expect(history).toEqual([
    expect.objectContaining({ amount: 70, paymentType: 'BillPayment' }),
    expect.objectContaining({ amount: 10, paymentType: 'BillPayment' }),
  ]);
  const data = (await get('/api/v1/subscription/600300101/packages/summary')).packages[0].usages[0];
  expect(data.total).toBe(40);
});

test('the payment page charges the commission that the app showed', async () => {
  const { get, pay } = await openBooks('commission');
  const { percentageCommission } = await get('/api/v1/payment/transaction-fee/op-3');
  expect(percentageCommission).toBe(0.01);
  // One percent of 200 is 2, so the page has to ask for 202 in all.
  expect(await pay(200, 'op-3')).toContain('Zapłać 202,00 zł');
});

test('a monthly top-up runs on the last day of the billing period, and again a month later', async () => {
  const { owed, topUp } = await openBooks('monthly');
  const { nextTopUpDate } = (await topUp('automatic', 10)).body;
  // Placing the order costs nothing yet; the first amount is entered when its day comes.
  expect((await owed()).account).toBe(0);

  const at = async (now: number) => {
    // The date is moved, but the named timer functions stay real, so that the requests awaited
    // below can still finish.
    jest.useFakeTimers({ doNotFake: ['setTimeout', 'nextTick', 'setImmediate'], now });
    const { token, ask } = clientOf('monthly');
    // Signs in again at the moved date, because a session's expiry is compared with that same
    // clock.
    const session = await token('ewa@example.com', 'haslo-ewy');
    const path = '/api/v1/account/billing-account/20003001/balance';
    return (await ask(path, { token: session })).body.balance.amount as number;
  };
  const first = Date.parse(nextTopUpDate);
  expect(await at(first + 1000)).toBe(10);
  // 32 days is longer than any month and shorter than two, so exactly one more run has come due:
  // 10 and 10 make 20.
  expect(await at(first + 32 * 86_400_000)).toBe(20);
});

test('what a number must be topped up with is asked for until it is paid', async () => {
  const { ask, token } = clientOf('reload');
  const session = await token('anna@example.com', 'haslo-anny');
  const askedFor = async () => {
    const { subscriptions } = (await ask('/api/v1/sso/account/20001003', { token: session })).body;
    const contract = await ask('/api/v1/subscription/600100104/contract-data', { token: session });
    return [subscriptions[0].reloadAmount, contract.body.topUpAmount];
  };
  // No session is sent along: the page takes a top-up for a number from anybody.
  const pay = (amount: string) => ask('/top-up/doladowanie', { form: { phone: '600100104', amount } });
  expect(await askedFor()).toEqual([25, '25.00']);
  await pay('10');
  expect(await askedFor()).toEqual([15, '15.00']);
  await pay('50');
  // 25 less 10 left 15 to ask for. The 50 is more than that, so the request disappears instead of
  // turning negative.
  expect(await askedFor()).toEqual([null, null]);
});

test('an order is pending until its time is over, and a journey decides how long that is', async () => {
  const { ask, token, get } = await openBooks('pace');
  // Overrides the zero that openBooks has set, so the consent ordered next has a minute to wait.
  await ask('/operator/pace', { body: { pending: 60_000 } });
  const consent = { id: 'offers_phone', decision: 'selected' };
  await ask('/api/v1/subscription/600300101/consents', { token, body: { consentDecisions: [consent] } });
  const state = async () => (await get('/api/v1/subscription/600300101/consents')).consents[0].state;
  expect(await state()).toBe('no_info');
  // The shorter time also holds for the order already placed: it goes through although no minute
  // has passed.
  await ask('/operator/pace', { body: { pending: 0 } });
  expect(await state()).toBe('selected');
});

test('a corrected invoice makes its bill smaller, and pays for nothing', async () => {
  const client = clientOf('correction');
  const token = await client.token('marta@example.com', 'haslo-marty');
  const path = '/api/v1/payment/financial-documents?billAccountCode=20011002';
  const [{ bills }] = (await client.ask(path, { token })).body.accounts as [{ bills: Bill[] }];
  // The account has other bills too; the one wanted is that whose first document carries a
  // correction.
  const bill = bills.find(({ invoices: [first] }) => first?.corrections?.length)!;
  const [invoice, note] = bill.invoices;
  expect(invoice).toMatchObject({ paidAmount: 0, corrections: [{ amount: -10 }] });
  // The total is the invoice less its correction of 10, plus the second document, which is not
  // corrected. The sum made here is not rounded, hence the comparison by closeness.
  expect(bill.totalAmount).toBeCloseTo(invoice!.amount - 10 + note!.amount);
});

/*
 * Covers paying bills: the methods and their fees, opening a transaction, following its status,
 * and the details for transfers and instalments. Bill accounts are resolved through ownAccount or
 * openAccounts, never taken straight from the request. A new transaction is put in the world's map
 * under a random id; that id names the payment page and is what the status route looks up.
 */
import { Hono } from 'hono';

import { instalmentsOf } from '../books/bills';
import { sum } from '../books/entries';
import { filled, pageUrl, readJson, records, signedIn, type Env } from '../context';
import { bankAccountOf } from '../documents/invoice';
import { openAccounts, ownAccount } from '../ownership';
import type { Transaction } from '../records/world';
import { refuse } from '../refuse';

/**
 * The percent feeds the method list, the fee route and the commission of a transaction. The
 * description repeats the rate in words, so the two must be changed together.
 */
const methods = [
  { name: 'Blik', id: 'op-1', percent: 0, text: 'Zapłać kodem z aplikacji banku.' },
  { name: 'Karta płatnicza', id: 'op-2', percent: 0, text: 'Zapłać kartą płatniczą.' },
  { name: 'Szybki przelew', id: 'op-3', percent: 1, text: 'Zaloguj się do banku.<br>Prowizja wynosi 1%.' },
];

const findMethod = (id: unknown) =>
  methods.find((method) => method.id === id) ?? refuse(400, 'operator_not_found');

/**
 * Both bounds are excluded: 0 and 100000 are refused, 99999.99 passes. Numeric strings are refused
 * as well.
 */
const amountOf = (value: unknown) =>
  typeof value === 'number' && value > 0 && value < 100_000 ? value : refuse(400, 'invalid_amount');

export const payments = new Hono<Env>()
  .get('/:version{v2|v3}/payment/methods', signedIn, (c) =>
    c.json({
      paymentMethods: methods.map(({ name, id, percent, text }) => ({
        name,
        singlePaymentOperatorId: id,
        multiplePaymentOperatorId: id,
        singleOperatorDescription: text,
        multipleOperatorDescription: text,
        hasPercentageCommission: percent > 0,
        commissionAmount: percent,
      })),
    }),
  )
  .get('/v1/payment/transaction-fee/:operatorId', signedIn, (c) => {
    const { percent } = findMethod(c.req.param('operatorId'));
    // The rate is a fraction here but a percentage in the method list: op-3 gives 0.01 in this
    // answer and 1 in that one.
    return c.json({ fixAmountCommission: null, percentageCommission: percent / 100 });
  })
  .post('/v1/payment/transaction', signedIn, async (c) => {
    const { operatorId, items } = await readJson(c);
    const { percent } = findMethod(operatorId);
    // The code is copied from the account that was found, not from the request. One bad item
    // refuses the whole payment, since nothing has been stored yet.
    const paid = records(items).map(({ billAccountCode, amount }) => ({
      billAccountCode: ownAccount(c, filled(billAccountCode)).billAccountCode,
      amount: amountOf(amount),
    }));
    // The commission is charged on the total and not item by item: 100 and 50 paid through op-3
    // make 150, and 150 * 1 / 100 gives 1.5. It is kept apart from the items, whose amounts do not
    // include it.
    const transaction: Transaction = {
      id: crypto.randomUUID(),
      customer: c.var.session.customer,
      status: 'new',
      items: paid,
      commission: sum([(sum(paid.map(({ amount }) => amount)) * percent) / 100]),
    };
    // Has to come before the transaction is stored, or an empty payment would stay in the map.
    if (transaction.items.length === 0) refuse(400, 'invalid_amount');
    c.var.world.transactions.set(transaction.id, transaction);
    return c.json({ url: pageUrl(c, `payment/${transaction.id}`), transactionId: transaction.id });
  })
  .get('/v1/payment/transaction/status', signedIn, (c) => {
    const transaction = c.var.world.transactions.get(c.req.query('id') ?? '');
    // Compares the customer objects themselves. An unknown id gives undefined, which differs too,
    // so it gets the same 404 as a transaction of somebody else.
    if (transaction?.customer !== c.var.session.customer) return refuse(404, 'transaction_not_found');
    return c.json({ status: transaction.status });
  })
  .get('/v1/payment/bank-transfer/details', signedIn, (c) => {
    const account = ownAccount(c, c.req.query('billAccountCode'));
    return c.json({
      recipient: {
        name: 'Zorvo sp. z o.o.',
        bankAccount: { number: bankAccountOf(account), name: 'Bank Przykładowy' },
        address: { streetName: 'Prosta', streetNumber: '1', postalCode: '00-002', city: 'Warszawa' },
      },
    });
  })
  .get('/v1/installment-plans', signedIn, (c) => {
    const { billAccountCode, agreementId } = c.req.query();
    // Either filter may be left out, and then it lets everything through. Accounts are unfolded
    // into pairs with their agreements because a plan needs fields of both.
    const plans = openAccounts(c)
      .filter((account) => !billAccountCode || account.billAccountCode === billAccountCode)
      .flatMap((account) => account.agreements.map((agreement) => ({ account, agreement })))
      .filter(({ agreement }) => !agreementId || agreement.id === agreementId);
    return c.json({
      installmentPlans: plans.map(({ account, agreement }) => {
        const installments = instalmentsOf(account, agreement);
        // A plan is ACTIVE while at least one instalment is unpaid. An empty list counts as
        // PAID_OFF, since every holds for no elements. The number shown is the first one of the
        // account, or null if it has none.
        return {
          id: agreement.id,
          salesDate: agreement.salesDate,
          installments,
          status: installments.every(({ paid }) => paid) ? 'PAID_OFF' : 'ACTIVE',
          billAccountCode: account.billAccountCode,
          msisdn: account.subscriptions[0]?.msisdn ?? null,
          bankAccountNumber: bankAccountOf(account),
          products: [{ name: agreement.productName, imageUrl: pageUrl(c, 'images/device.svg') }],
        };
      }),
    });
  });

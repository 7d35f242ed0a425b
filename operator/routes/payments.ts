import { Hono } from 'hono';

import { filled, pageUrl, readJson, records, signedIn, type Env } from '../context';
import { openAccounts, ownAccount } from '../ownership';
import type { Transaction } from '../payments';
import { refuse } from '../refuse';

const methods = [
  { name: 'Blik', id: 'blik', fee: 0, text: 'Zapłać kodem z aplikacji banku.' },
  { name: 'Karta płatnicza', id: 'card', fee: 0, text: 'Zapłać kartą płatniczą.' },
  { name: 'Szybki przelew', id: 'transfer', fee: 0.01, text: 'Zaloguj się do banku.<br>Prowizja wynosi 1%.' },
].map(({ name, id, fee, text }) => ({
  name,
  singlePaymentOperatorId: id,
  multiplePaymentOperatorId: id,
  singleOperatorDescription: text,
  multipleOperatorDescription: text,
  hasPercentageCommission: fee > 0,
  commissionAmount: fee * 100,
}));
const isMethod = (id: unknown) =>
  methods.some(({ singlePaymentOperatorId }) => singlePaymentOperatorId === id);

const amountOf = (value: unknown) =>
  typeof value === 'number' && value > 0 && value < 100_000 ? value : refuse(400, 'invalid_amount');

export const payments = new Hono<Env>()
  .get('/:version{v2|v3}/payment/methods', signedIn, (c) => c.json({ paymentMethods: methods }))
  .get('/v1/payment/transaction-fee/:operatorId', signedIn, (c) => {
    const method = methods.find(
      ({ singlePaymentOperatorId }) => singlePaymentOperatorId === c.req.param('operatorId'),
    );
    if (!method) return refuse(404, 'operator_not_found');
    return c.json({ fixAmountCommission: 0, percentageCommission: method.commissionAmount / 100 });
  })
  .post('/v1/payment/transaction', signedIn, async (c) => {
    const { operatorId, items } = await readJson(c);
    if (!isMethod(operatorId)) refuse(400, 'operator_not_found');
    const transaction: Transaction = {
      id: crypto.randomUUID(),
      customer: c.var.session.customer,
      status: 'pending',
      items: records(items).map(({ billAccountCode, amount }) => ({
        billAccountCode: ownAccount(c, filled(billAccountCode)).billAccountCode,
        amount: amountOf(amount),
      })),
    };
    if (transaction.items.length === 0) refuse(400, 'invalid_amount');
    c.var.world.transactions.set(transaction.id, transaction);
    return c.json({ url: pageUrl(c, `payment/${transaction.id}`), transactionId: transaction.id });
  })
  .get('/v1/payment/transaction/status', signedIn, (c) => {
    const transaction = c.var.world.transactions.get(c.req.query('id') ?? '');
    if (transaction?.customer !== c.var.session.customer) return refuse(404, 'transaction_not_found');
    return c.json({ status: transaction.status });
  })
  .get('/v1/payment/bank-transfer/details', signedIn, (c) => {
    const { billAccountCode } = ownAccount(c, c.req.query('billAccountCode'));
    return c.json({
      recipient: {
        name: 'Zorvo sp. z o.o.',
        bankAccount: { number: `61109010140000071${billAccountCode}0`, name: 'Bank Przykładowy' },
        address: { streetName: 'Prosta', streetNumber: '1', postalCode: '00-002', city: 'Warszawa' },
      },
    });
  })
  .get('/v1/installment-plans', signedIn, (c) => {
    const { billAccountCode, agreementId } = c.req.query();
    const plans = openAccounts(c)
      .filter((account) => !billAccountCode || account.billAccountCode === billAccountCode)
      .flatMap((account) => account.agreements.map((agreement) => ({ account, agreement })))
      .filter(({ agreement }) => !agreementId || agreement.id === agreementId);
    return c.json({
      installmentPlans: plans.map(({ account, agreement: { productName, ...agreement } }) => ({
        ...agreement,
        billAccountCode: account.billAccountCode,
        msisdn: account.subscriptions[0]?.msisdn,
        status: agreement.installments.every(({ paid }) => paid) ? 'PAID_OFF' : 'ACTIVE',
        bankAccountNumber: `61109010140000071${account.billAccountCode}0`,
        products: [{ name: productName, imageUrl: pageUrl(c, 'images/device.svg') }],
      })),
    });
  });

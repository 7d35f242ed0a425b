import { Hono } from 'hono';

import { empty, filled, readJson, records, signedIn, type Env } from '../context';
import { billsOf } from '../data/bills';
import { assertFullAccess, openAccounts, ownAccount, ownNumber } from '../ownership';
import { pdfAnswer } from '../pdf';
import { refuse } from '../refuse';

/** Bills and what was paid. */
export const documents = new Hono<Env>()
  .get('/v1/payment/financial-documents', signedIn, (c) => {
    const codes = c.req.query('billAccountCode')?.split(',');
    const asked = openAccounts(c).filter(({ billAccountCode }) => !codes || codes.includes(billAccountCode));
    return c.json({
      accounts: asked.map((account) => ({
        billAccountCode: account.billAccountCode,
        bills: billsOf(account),
      })),
    });
  })
  .post('/v1/payment/financial-documents/reprint', signedIn, async (c) => {
    const body = await readJson(c);
    const ids = records(body['documents']).map(({ id }) => id);
    for (const { invoices } of billsOf(ownAccount(c, filled(body['billAccountCode']))))
      for (const invoice of invoices) if (ids.includes(invoice.documentId)) invoice.reprintStatus = 'pending';
    return empty(c);
  })
  .get('/v1/payment/financial-documents/reprint', signedIn, (c) => {
    assertFullAccess(c);
    const invoices = billsOf(ownAccount(c, c.req.query('billAccountCode'))).flatMap((bill) => bill.invoices);
    const invoice = invoices.find(({ files }) => files.some(({ id }) => id === c.req.query('file-id')));
    if (!invoice) return refuse(404, 'document_not_found');
    const name = `${invoice.documentId.replaceAll('/', '-')}.pdf`;
    return pdfAnswer(name, [`Faktura ${invoice.documentId}`, `Kwota: ${invoice.amount.toFixed(2)} PLN`]);
  })
  .get('/v1/payment/history', signedIn, (c) => {
    const { subscription: number, billAccountCode, chargeType } = c.req.query();
    const account = number ? ownNumber(c, number).account : ownAccount(c, billAccountCode);
    const bills = billsOf(account)
      .filter(({ totalPaidAmount }) => totalPaidAmount > 0)
      .map(({ paymentDate, totalPaidAmount }) => ({
        paymentDate,
        paymentType: 'BillPayment',
        description: 'Faktura',
        amount: totalPaidAmount,
      }));
    const topUps = account.subscriptions.flatMap(({ topUps = [] }) =>
      topUps.map(({ created, amount }) => ({
        paymentDate: created,
        paymentType: 'TopUp',
        description: 'Doładowanie',
        amount,
      })),
    );
    // Nobody among the demo customers has been charged for inactivity.
    return c.json({ history: chargeType ? [] : [...topUps, ...bills] });
  })
  .get('/v1/subscription/:number/refills/history', signedIn, (c) => {
    const { topUps = [] } = ownNumber(c, c.req.param('number')).subscription;
    return c.json({
      history: topUps.map((one) => ({ ...one, description: 'Doładowanie online', bonus: false })),
    });
  })
  .get('/v1/payment/invoice/type', signedIn, (c) => {
    const codes = c.req.query('billAccountCode')?.split(',');
    const asked = openAccounts(c).filter(({ billAccountCode }) => !codes || codes.includes(billAccountCode));
    return c.json({
      accounts: asked.map(({ billAccountCode, invoiceType, subscriptions }) => ({
        billAccountCode,
        invoiceType,
        subscriptions: subscriptions.map(({ msisdn }) => ({ msisdn })),
      })),
    });
  });

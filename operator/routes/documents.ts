/*
 * Lists bills, payments, refills and invoice types, and hands out invoices as PDF. Lists over
 * several accounts start from askedAccounts, while routes about one account or number check
 * ownership first. A reprint is a small order: the POST route marks documents as 'pending' in the
 * account's duplicates, and the callback given to later marks them 'ready'.
 */
import { Hono, type Context } from 'hono';

import { billsOf } from '../books/bills';
import { isWithin, paymentsOf, refillsOf } from '../books/history';
import { empty, filled, rangeOf, readJson, records, signedIn, text, type Env } from '../context';
import { invoicePdf } from '../documents/invoice';
import { assertChangeable, assertFullAccess, openAccounts, ownAccount, ownNumber } from '../ownership';
import { refuse } from '../refuse';
import { later } from '../world/orders';

/**
 * The query holds codes separated by commas. Without it, each open account is included; a code
 * that is not among the open accounts is left out silently, not refused.
 */
const askedAccounts = (c: Context<Env>) => {
  const codes = c.req.query('billAccountCode')?.split(',');
  return openAccounts(c).filter(({ billAccountCode }) => !codes || codes.includes(billAccountCode));
};

/** Bills and what was paid. */
export const documents = new Hono<Env>()
  .get('/v1/payment/financial-documents', signedIn, (c) => {
    const range = rangeOf(c);
    return c.json({
      accounts: askedAccounts(c).map((account) => ({
        billAccountCode: account.billAccountCode,
        bills: billsOf(account).filter(({ createDate }) => isWithin(range, createDate)),
      })),
    });
  })
  .post('/v1/payment/financial-documents/reprint', signedIn, async (c) => {
    const body = await readJson(c);
    const account = ownAccount(c, filled(body['billAccountCode']));
    assertChangeable(account);
    // Gathers the ids that may be ordered, from invoices and their related documents alike,
    // keeping those whose reprint is 'available'.
    const known = billsOf(account)
      .flatMap(({ invoices }) => invoices)
      .flatMap((invoice) => [invoice, ...(invoice.relatedDocuments ?? [])])
      .filter(({ reprintStatus }) => reprintStatus === 'available')
      .map(({ documentId }) => documentId);
    const ids = records(body['documents']).map(({ id }) => text(id));
    // An empty order or a single unknown id refuses the whole request before any document is
    // marked.
    if (ids.length === 0 || ids.some((id) => !known.includes(id))) refuse(400, 'document_not_found');
    for (const id of ids) account.duplicates[id] = 'pending';
    later(c.var.world, () => {
      for (const id of ids) account.duplicates[id] = 'ready';
    });
    return empty(c);
  })
  .get('/v1/payment/financial-documents/reprint', signedIn, (c) => {
    // Listing bills does not ask for this; fetching the file itself does.
    assertFullAccess(c);
    const account = ownAccount(c, c.req.query('billAccountCode'));
    // The file id is searched for within the bills of this one account, so a file of another
    // account ends in the 404.
    for (const bill of billsOf(account))
      for (const invoice of bill.invoices)
        if (invoice.files.some(({ id }) => id === c.req.query('file-id')))
          return invoicePdf(account, invoice);
    return refuse(404, 'document_not_found');
  })
  .get('/v1/payment/history', signedIn, (c) => {
    const { subscription: number, billAccountCode, chargeType } = c.req.query();
    // With a number, the account follows from it and the history is narrowed to that number.
    // Without one, or with an empty one, billAccountCode chooses the account and the undefined
    // subscription leaves the number out of the call to paymentsOf.
    const { account, subscription } = number
      ? ownNumber(c, number)
      : { account: ownAccount(c, billAccountCode), subscription: undefined };
    return c.json({ history: paymentsOf(account, rangeOf(c), subscription?.msisdn, chargeType) });
  })
  .get('/v1/subscription/:number/refills/history', signedIn, (c) => {
    const { account, subscription } = ownNumber(c, c.req.param('number'));
    // Refills are asked for by number within its account, since an account can hold several
    // numbers.
    return c.json({ history: refillsOf(account, subscription.msisdn, rangeOf(c)) });
  })
  .get('/v1/payment/invoice/type', signedIn, (c) =>
    c.json({
      accounts: askedAccounts(c).map(({ billAccountCode, invoiceType, subscriptions }) => ({
        billAccountCode,
        invoiceType,
        subscriptions: subscriptions.map(({ msisdn }) => ({ msisdn })),
      })),
    }),
  );

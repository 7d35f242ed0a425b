/*
 * Shows how an account receives its invoices and lets the customer change it. The change is
 * requested through a number but applies to the whole account behind it. New values are stored at
 * once; until the callback given to later runs, the GET route reports them as 'pending'.
 */
import { Hono } from 'hono';

import { empty, pageUrl, readJson, signedIn, text, type Env } from '../context';
import { changeableNumber, ownAccount } from '../ownership';
import { refuse } from '../refuse';
import { later } from '../world/orders';

/** On paper or by e-mail. */
export const invoices = new Hono<Env>()
  .get('/v1/account/billing-account/:code/invoice', signedIn, (c) => {
    const { invoiceType, billType, email, changing } = ownAccount(c, c.req.param('code'));
    const regulations = [{ name: 'Regulamin e-faktury', url: pageUrl(c, 'documents/regulamin') }];
    return c.json({
      type: invoiceType,
      status: changing.has('invoice') ? 'pending' : 'valid',
      billType,
      email: email ?? null,
      regulations,
    });
  })
  .patch('/v1/subscription/:number/invoice', signedIn, async (c) => {
    const { account } = changeableNumber(c, c.req.param('number'));
    const { type, email, billType } = await readJson(c);
    // Checked before the first write, so a refused request leaves the account untouched.
    if (type !== 'paper' && type !== 'e-invoice') return refuse(400, 'invalid_request');
    // Must come before the assignment below, or the new type would be recorded as the one that has
    // just ended.
    account.earlierInvoiceTypes.push({ until: new Date().toISOString(), type: account.invoiceType });
    account.invoiceType = type;
    account.billType = billType === 'detailed' ? 'detailed' : 'summary';
    // An absent or empty e-mail keeps the present address.
    account.email = text(email ?? '') || account.email;
    account.changing.add('invoice');
    later(c.var.world, () => account.changing.delete('invoice'));
    return empty(c);
  });

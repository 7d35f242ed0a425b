import { Hono } from 'hono';

import { requireCode } from '../codes';
import { empty, filled, readJson, signedIn, text, type Env } from '../context';
import { billsOf, overdue, sum } from '../data/bills';
import { packagesOf } from '../data/packages';
import { assertChangeable, ownAccount } from '../ownership';
import { amountDue } from '../payments';

/** One billing account of the customer. */
export const accounts = new Hono<Env>()
  .get('/v1/sso/account/:code', signedIn, (c) =>
    c.json({
      subscriptions: ownAccount(c, c.req.param('code')).subscriptions.map((subscription) => ({
        id: subscription.msisdn,
        msisdn: subscription.msisdn,
        balance: subscription.balance === undefined ? undefined : { amount: subscription.balance },
        reloadAmount: subscription.reloadAmount,
        packages: packagesOf(subscription).map(({ name, usage }) => ({ name, usage })),
      })),
    }),
  )
  .get('/v1/account/billing-account/:code/balance', signedIn, (c) => {
    const account = ownAccount(c, c.req.param('code'));
    const [subscription] = account.subscriptions;
    const bills = billsOf(account).map((bill) => ({ ...bill, overdueAmount: overdue(bill) }));
    return c.json({
      msisdn: subscription?.msisdn,
      balance: {
        amount: subscription?.balance ?? amountDue(account),
        overdueAmount: sum(bills.map(({ overdueAmount }) => overdueAmount)),
        expiryDate: subscription?.expiryDate,
        inactivityFeeCharged: false,
      },
      bills: bills.slice(0, Number(c.req.query('billsLimit') ?? 12)),
    });
  })
  .get('/v1/account/billing-account/:code/email', signedIn, (c) =>
    c.json({ email: ownAccount(c, c.req.param('code')).email ?? '' }),
  )
  .post('/v1/account/billing-account/:code/email', signedIn, async (c) => {
    const account = ownAccount(c, c.req.param('code'));
    assertChangeable(account);
    const { email, otp } = await readJson(c);
    const to = filled(email);
    requireCode(c.var.world, `account-email:${account.billAccountCode}:${to}`, { to }, otp, {
      names: { invalid: 'invalid_code', blocked: 'client_locked' },
    });
    account.email = to;
    return empty(c);
  })
  .post('/v1/account/billing-account/:code/correspondence-address', signedIn, async (c) => {
    const account = ownAccount(c, c.req.param('code'));
    assertChangeable(account);
    const body = await readJson(c);
    const field = (name: string) => text(body[name] ?? '');
    const [streetName, streetNumber, localNumber] = [
      field('streetName'),
      field('streetNumber'),
      field('localNumber'),
    ];
    account.address = {
      street: field('street') || `${streetName} ${streetNumber}${localNumber && `/${localNumber}`}`,
      streetName,
      streetNumber,
      localNumber,
      postalCode: filled(body['postalCode']),
      city: filled(body['city']),
    };
    return empty(c);
  });

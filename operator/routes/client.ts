import { Hono } from 'hono';

import { signedIn, type Env } from '../context';
import { billsOf, overdue, sum } from '../data/bills';
import { openAccounts } from '../ownership';
import { amountDue } from '../payments';

/** What the signed-in customer owns. */
export const client = new Hono<Env>()
  .get('/v1/sso/client', signedIn, (c) => {
    const { vocative, kind, accessLevel, accounts } = c.var.session.customer;
    return c.json({
      firstname: { vocative },
      type: kind,
      accessLevel,
      accounts: accounts.map((account) => ({
        billAccountCode: account.billAccountCode,
        type: account.type,
        ownershipModel: account.ownershipModel,
        isAuthorized: account.isAuthorized,
        subscriptions: account.subscriptions.map(({ msisdn }) => ({ id: msisdn, msisdn })),
        agreements: account.agreements.map(({ id }) => ({ id })),
      })),
    });
  })
  .get('/v1/sso/authorized-accounts', signedIn, (c) => {
    const authorized = c.var.session.customer.accounts.filter(({ isAuthorized }) => isAuthorized);
    return c.json({ accounts: authorized.map(({ billAccountCode }) => ({ billAccountCode })) });
  })
  .get('/v1/client/balance', signedIn, (c) => {
    const accounts = openAccounts(c);
    return c.json({
      amount: sum(accounts.map(amountDue)),
      overdueAmount: sum(accounts.flatMap(billsOf).map(overdue)),
    });
  })
  .get('/v1/sso/client/emails', signedIn, (c) =>
    c.json({
      accounts: openAccounts(c).map(({ billAccountCode, email = '' }) => ({
        billAccountCode,
        email,
        status: email && 'active',
      })),
    }),
  )
  .get('/v1/sso/client/correspondence-addresses', signedIn, (c) =>
    c.json({
      accounts: openAccounts(c).map(({ billAccountCode, address }) => ({
        billAccountCode,
        address,
        status: 'active',
      })),
    }),
  );

import { Hono } from 'hono';

import { signedIn, type Env } from '../context';

/** What the signed-in customer owns. */
export const client = new Hono<Env>().use(signedIn).get('/', (c) => {
  const { vocative, kind, accessLevel, accounts } = c.var.session.customer;
  return c.json({
    firstname: { vocative },
    type: kind,
    accessLevel,
    accounts: accounts.map(({ subscriptions, ...account }) => ({
      ...account,
      subscriptions: subscriptions.map(({ msisdn }) => ({ id: msisdn, msisdn })),
    })),
  });
});

/*
 * Tells the app which features are on: one route answers from a fixed table and works without
 * signing in, the other depends on the customer.
 */
import { Hono } from 'hono';

import { signedIn, type Env } from '../context';

const before: Record<string, boolean> = {
  showCardRegistration: true,
  showEsimFlow: true,
  'login-chat': true,
};

export const featureFlags = new Hono<Env>()
  .get('/v1/application/feature-flags', (c) => {
    // Without ids, the whole table is returned.
    const ids = c.req.query('ids')?.split(',') ?? Object.keys(before);
    // An unknown id is answered as disabled, not refused.
    return c.json({ featureFlags: ids.map((id) => ({ id, enabled: before[id] === true })) });
  })
  .get('/v1/feature-flags', signedIn, (c) => {
    const { accounts, hasOldPayments = false } = c.var.session.customer;
    // A customer without the hasOldPayments mark gets the new gateway, and the same list is
    // repeated for each account.
    const featureFlags = [{ id: 'newPaymentGateway', enabled: !hasOldPayments }];
    return c.json({
      accountsList: accounts.map(({ billAccountCode }) => ({ billAccountCode, featureFlags })),
    });
  });

import { Hono } from 'hono';

import { signedIn, type Env } from '../context';

const before: Record<string, boolean> = {
  showCardRegistration: true,
  showEsimFlow: true,
  'login-chat': true,
};
const after: Record<string, boolean> = { newPaymentGateway: true };

export const featureFlags = new Hono<Env>()
  .get('/v1/application/feature-flags', (c) => {
    const ids = c.req.query('ids')?.split(',') ?? Object.keys(before);
    return c.json({ featureFlags: ids.map((id) => ({ id, enabled: before[id] === true })) });
  })
  .get('/v1/feature-flags', signedIn, (c) =>
    c.json({
      accountsList: c.var.session.customer.accounts.map(({ billAccountCode }) => ({
        billAccountCode,
        featureFlags: Object.entries(after).map(([id, enabled]) => ({ id, enabled })),
      })),
    }),
  );

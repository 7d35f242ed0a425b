import { Hono } from 'hono';

import { empty, readJson, signedIn, type Env } from '../context';

export const devices = new Hono<Env>()
  .get('/sso/trusted-device/:id', signedIn, (c) => c.json({ state: 'trusted' }))
  .get('/sso/trusted-devices/verification-contact', signedIn, (c) =>
    c.json({ ...c.var.session.customer.deviceContact, emailAllowed: true }),
  )
  .put('/device/:id', signedIn, async (c) => {
    await readJson(c);
    return empty(c);
  });

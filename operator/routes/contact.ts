import { Hono } from 'hono';

import { pageUrl, readJson, signedIn, type Env } from '../context';
import { refuse } from '../refuse';
import { token } from '../sessions';

const channels = ['chat', 'contact_form', 'refund', 'inbox'];

export const contact = new Hono<Env>()
  .post('/v1/contact/authorization', signedIn, async (c) => {
    const { channel } = await readJson(c);
    if (channel === 'call') return c.json({ url: '790500500' });
    if (typeof channel !== 'string' || !channels.includes(channel)) return refuse(400, 'invalid_channel');
    const key = token();
    c.var.world.contactTokens.set(key, c.var.session.customer.login);
    return c.json({ url: pageUrl(c, `contact/${channel}?token=${key}`) });
  })
  .get('/v1/contact/messages', signedIn, (c) => {
    const own = c.var.world.contactMessages.filter(({ owner }) => owner === c.var.session.customer.login);
    const wanted = c.req.query('status') === 'unread' ? own.filter(({ isRead }) => !isRead) : own;
    return c.json({ total: wanted.length });
  });

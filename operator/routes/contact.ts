/*
 * Opens contact channels for the customer and counts the messages that belong to them. The
 * authorization route stores a fresh token with a writer key and the session, and puts that token
 * in the page's address. The writer key begins with the login, which is how the messages route
 * finds the customer's own messages.
 */
import { Hono } from 'hono';

import { token } from '../access/sessions';
import { onTheWayIn, pageUrl, readJson, signedIn, text, type Env } from '../context';
import { refuse } from '../refuse';

const channels = ['chat', 'contact_form', 'refund', 'inbox'];

export const contact = new Hono<Env>()
  .post('/v1/contact/authorization', onTheWayIn, async (c) => {
    const { channel, msisdn, agreementId } = await readJson(c);
    // A call needs no page, so it gets a bare phone number and no token is stored.
    if (channel === 'call') return c.json({ url: '790500500' });
    if (typeof channel !== 'string' || !channels.includes(channel)) return refuse(400, 'invalid_channel');
    const key = token();
    const { world, session } = c.var;
    // The number goes before the agreement when both are sent; with neither, the key ends in the
    // colon.
    const about = text(msisdn ?? agreementId ?? '');
    world.contactTokens.set(key, { writer: `${session.customer.login}:${about}`, session });
    return c.json({ url: pageUrl(c, `contact/${channel}?token=${key}`) });
  })
  .get('/v1/contact/messages', signedIn, (c) => {
    // The colon is part of the prefix, so login 'jan' does not pick up messages of 'janina'.
    const own = c.var.world.contactMessages.filter(({ writer }) =>
      writer.startsWith(`${c.var.session.customer.login}:`),
    );
    const wanted = c.req.query('status') === 'unread' ? own.filter(({ isRead }) => !isRead) : own;
    return c.json({ total: wanted.length });
  });

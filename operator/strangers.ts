import type { HttpBindings } from '@hono/node-server';
import { createMiddleware } from 'hono/factory';

import { refuse } from './refuse';

const localNames = ['localhost', '127.0.0.1', '[::1]'];
const isLocalAddress = (address: string) => /^(::1|(::ffff:)?127\.)/.test(address);

/**
 * Steering shows live tokens and codes, so only this machine may use it: neither another one in the network, nor a web
 * site that the developer's browser has open, also under a name that leads here.
 */
export const onlyFromHere = createMiddleware<{ Bindings: Partial<HttpBindings> }>(async (c, next) => {
  const { hostname, origin } = new URL(c.req.url);
  const from = c.env?.incoming?.socket.remoteAddress;
  const isForeign =
    !localNames.includes(hostname) ||
    (c.req.header('origin') ?? origin) !== origin ||
    (from !== undefined && !isLocalAddress(from));
  if (isForeign) refuse(403, 'forbidden');
  await next();
});

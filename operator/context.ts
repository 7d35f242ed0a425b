import type { Context } from 'hono';
import { getCookie } from 'hono/cookie';
import { createMiddleware } from 'hono/factory';

import { refuse } from './refuse';
import { worldOf, type Session, type World } from './world';

export interface Env {
  Variables: { world: World; session: Session };
}

export const inWorld = createMiddleware<Env>(async (c, next) => {
  c.set('world', worldOf(getCookie(c, 'world')));
  await next();
});

export const signedIn = createMiddleware<Env>(async (c, next) => {
  const token = /^Bearer (.+)$/.exec(c.req.header('authorization') ?? '')?.[1];
  const session = c.var.world.sessions.find(({ accessToken }) => accessToken === token);
  if (!session || session.expires < Date.now())
    return refuse(401, 'unauthorized', { message: 'JWT is invalid' });
  c.set('session', session);
  await next();
});

/** The JSON record of the request; anything else is refused. */
export async function readJson(c: Context): Promise<Record<string, unknown>> {
  const body: unknown = await c.req.json().catch(() => undefined);
  if (typeof body !== 'object' || body === null || Array.isArray(body)) return refuse(400, 'invalid_request');
  return body as Record<string, unknown>;
}

/** The fields of a page's form; anything else is refused. */
export const readForm = (c: Context) => c.req.parseBody().catch(() => refuse(400, 'invalid_request'));

/** A field that must be a text. */
export const text = (value: unknown) => (typeof value === 'string' ? value : refuse(400, 'invalid_request'));

/** A field that must be a text with something in it. */
export const filled = (value: unknown) => text(value).trim() || refuse(400, 'invalid_request');

/** A field that must be a list of records. */
export const records = (value: unknown) =>
  Array.isArray(value) && value.every((one) => typeof one === 'object' && one !== null)
    ? (value as Record<string, unknown>[])
    : refuse(400, 'invalid_request');

export const empty = (c: Context) => c.body(null, 204);

/** The address of one of the operator's pages, on the origin that the app came from. */
export const pageUrl = (c: Context, page: string) => new URL(`/operator/pages/${page}`, c.req.url).href;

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
  const token = c.req.header('authorization')?.replace(/^Bearer /, '');
  const session = c.var.world.sessions.find(({ accessToken }) => accessToken === token);
  if (!session || session.expires < Date.now()) refuse(401, 'unauthorized', { message: 'JWT is invalid' });
  c.set('session', session);
  await next();
});

/** The JSON record of the request; anything else is refused. */
export async function readJson(c: Context): Promise<Record<string, unknown>> {
  const body: unknown = await c.req.json().catch(() => undefined);
  if (typeof body !== 'object' || body === null || Array.isArray(body)) return refuse(400, 'invalid_request');
  return body as Record<string, unknown>;
}

/** A field that must be a text. */
export const text = (value: unknown) => (typeof value === 'string' ? value : refuse(400, 'invalid_request'));

export const empty = (c: Context) => c.body(null, 204);

import type { Context } from 'hono';
import { getCookie } from 'hono/cookie';
import { createMiddleware } from 'hono/factory';

import type { Range } from './books/history';
import { runMonthlyTopUps } from './books/topUps';
import type { Session, World } from './records/world';
import { refuse } from './refuse';
import { worldOf } from './world/worlds';

export interface Env {
  Variables: { world: World; session: Session };
}

export const inWorld = createMiddleware<Env>(async (c, next) => {
  const world = worldOf(getCookie(c, 'world'));
  runMonthlyTopUps(world);
  c.set('world', world);
  await next();
});

export const tokenOf = (c: Context) => /^Bearer (.+)$/.exec(c.req.header('authorization') ?? '')?.[1];

function sessionOf(c: Context<Env>) {
  const token = tokenOf(c);
  const session = c.var.world.sessions.find(({ accessToken }) => accessToken === token);
  return session && session.expires >= Date.now()
    ? session
    : refuse(401, 'unauthorized', { message: 'JWT is invalid' });
}

/** For what a customer needs on the way in, before the device is trusted. */
export const onTheWayIn = createMiddleware<Env>(async (c, next) => {
  c.set('session', sessionOf(c));
  await next();
});

const isTrusted = ({ customer, loginType, deviceId }: Session) =>
  customer.kind === 'business' ||
  loginType === 'automatic' ||
  customer.devices.some(({ id }) => id === deviceId);

/** For everything else: a password alone opens no bill and changes no tariff. */
export const signedIn = createMiddleware<Env>(async (c, next) => {
  const session = sessionOf(c);
  if (!isTrusted(session)) refuse(403, 'device_not_trusted');
  c.set('session', session);
  await next();
});

/** A field that must be a record. */
export const record = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
    ? (value as Record<string, unknown>)
    : refuse(400, 'invalid_request');

/** The JSON record of the request; anything else is refused. */
export const readJson = async (c: Context) => record(await c.req.json().catch(() => undefined));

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

const moment = (value: string | undefined, absent: number) => {
  const time = value === undefined ? absent : Date.parse(value);
  return Number.isNaN(time) ? refuse(400, 'invalid_date') : time;
};

/** A phone's clock may be a little behind: what has just happened counts as "until now". */
const behind = 5 * 60_000;

/** The days that a request asks for. */
export function rangeOf(c: Context): Range {
  const to = moment(c.req.query('endDate'), Infinity);
  return {
    from: moment(c.req.query('startDate'), -Infinity),
    to: Math.abs(Date.now() - to) < behind ? Infinity : to,
  };
}

export const empty = (c: Context) => c.body(null, 204);

/** The address of one of the operator's pages, on the origin that the app came from. */
export const pageUrl = (c: Context, page: string) => new URL(`/operator/pages/${page}`, c.req.url).href;

/** The address of one of the pages about what the operator sells. */
export const offerUrl = (c: Context, name: string) => new URL(`/offer/${name}`, c.req.url).href;

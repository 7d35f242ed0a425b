import { Hono, type Context } from 'hono';

import { sum } from '../books/entries';
import type { Range } from '../books/history';
import { rangeOf, signedIn, type Env } from '../context';
import { day } from '../data/dates';
import { isUsageListed } from '../data/products';
import { usageKinds, usageOf } from '../data/usageHistory';
import { assertFullAccess, ownNumber } from '../ownership';
import type { Subscription } from '../records/account';
import { refuse } from '../refuse';

function asked(c: Context<Env>) {
  assertFullAccess(c);
  const kind = c.req.param('kind');
  if (kind !== undefined && !usageKinds.includes(kind)) refuse(404, 'connection_type_not_found');
  const { from, to } = rangeOf(c);
  const { subscription } = ownNumber(c, c.req.param('number'));
  return { subscription, range: { from, to: Math.min(to, Date.now()) } };
}

const assertListed = (subscription: Subscription) =>
  isUsageListed(subscription) || refuse(400, 'usage_history_inactive');

/** The last calendar days up to now, from midnight where the customer is: there the request begins. */
const days = ({ from, to }: Range, count: number): Range[] => {
  const today = Math.floor((to - from) / day);
  return Array.from({ length: count }, (_, i) => {
    const midnight = from + (today - count + 1 + i) * day;
    return { from: midnight, to: Math.min(midnight + day - 1, to) };
  });
};

const hours = ({ from, to }: Range): Range[] =>
  Array.from({ length: 24 }, (_, i) => ({
    from: from + ((to - from) / 24) * i,
    to: from + ((to - from) / 24) * (i + 1) - 1,
  }));

export const usage = new Hono<Env>()
  .get('/v1/subscription/:number/packages/accumulated-usages', signedIn, (c) => {
    const { subscription, range } = asked(c);
    assertListed(subscription);
    return c.json({
      usages: usageKinds.map((connectionType) => {
        const all = usageOf(subscription, connectionType, range);
        const total = (field: 'usage' | 'amount') => sum(all.map((one) => one[field]));
        return { connectionType, usage: total('usage'), unit: all[0]?.unit ?? null, amount: total('amount') };
      }),
    });
  })
  .get('/v1/subscription/:number/packages/:kind/usages', signedIn, (c) => {
    const { subscription, range } = asked(c);
    if (range.from === -Infinity) refuse(400, 'invalid_date');
    const kind = c.req.param('kind');
    const periods = c.req.query('periods');
    const parts = periods === '24' ? hours(range) : days(range, periods === '7' ? 7 : 30);
    return c.json({
      unit: usageOf(subscription, kind, range)[0]?.unit ?? null,
      usages: parts.map((part) => ({
        startDate: new Date(part.from).toISOString(),
        endDate: new Date(part.to).toISOString(),
        used: sum(usageOf(subscription, kind, part).map((one) => one.usage)),
      })),
    });
  })
  .get('/v1/subscription/:number/packages/:kind/usages/history', signedIn, (c) => {
    const { subscription, range } = asked(c);
    assertListed(subscription);
    const page = Math.max(1, Math.trunc(Number(c.req.query('page') ?? 1)) || 1);
    const limit = Math.min(100, Math.max(1, Math.trunc(Number(c.req.query('limit') ?? 50)) || 50));
    const all = usageOf(subscription, c.req.param('kind'), range);
    const next = new URL(c.req.url);
    next.searchParams.set('page', String(page + 1));
    return c.json({
      history: all.slice((page - 1) * limit, page * limit),
      links: page * limit < all.length ? { next: next.pathname.replace(/^\/api/, '') + next.search } : {},
    });
  });

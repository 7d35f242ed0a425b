import { Hono, type Context } from 'hono';

import { signedIn, type Env } from '../context';
import { sum } from '../data/bills';
import { usageKinds, usageOf } from '../data/usageHistory';
import { assertFullAccess, ownNumber } from '../ownership';
import { refuse } from '../refuse';

const moment = (text = '') =>
  Number.isNaN(Date.parse(text)) ? refuse(400, 'invalid_date') : Date.parse(text);

function asked(c: Context<Env>) {
  assertFullAccess(c);
  const kind = c.req.param('kind');
  if (kind !== undefined && !usageKinds.includes(kind)) refuse(404, 'connection_type_not_found');
  return {
    subscription: ownNumber(c, c.req.param('number')).subscription,
    from: moment(c.req.query('startDate')),
    to: moment(c.req.query('endDate')),
  };
}

export const usage = new Hono<Env>()
  .get('/v1/subscription/:number/packages/accumulated-usages', signedIn, (c) => {
    const { subscription, from, to } = asked(c);
    return c.json({
      usages: usageKinds.map((connectionType) => {
        const all = usageOf(subscription, connectionType, from, to);
        const total = (field: 'usage' | 'amount') => sum(all.map((one) => one[field] ?? 0));
        return { connectionType, usage: total('usage'), unit: all[0]?.unit, amount: total('amount') };
      }),
    });
  })
  .get('/v1/subscription/:number/packages/:kind/usages', signedIn, (c) => {
    const { subscription, from, to } = asked(c);
    const parts = c.req.query('periods') === '24' ? 24 : c.req.query('periods') === '7' ? 7 : 30;
    const length = (to - from) / parts;
    const all = usageOf(subscription, c.req.param('kind'), from, to);
    return c.json({
      unit: all[0]?.unit ?? 'MB',
      usages: Array.from({ length: parts }, (_, i) => {
        const [start, end] = [from + i * length, from + (i + 1) * length];
        const within = all.filter(({ date }) => Date.parse(date) >= start && Date.parse(date) < end);
        return {
          startDate: new Date(start).toISOString(),
          endDate: new Date(end).toISOString(),
          used: sum(within.map((one) => one.usage ?? 0)),
        };
      }),
    });
  })
  .get('/v1/subscription/:number/packages/:kind/usages/history', signedIn, (c) => {
    const { subscription, from, to } = asked(c);
    const page = Math.max(1, Math.trunc(Number(c.req.query('page') ?? 1)) || 1);
    const limit = Math.min(100, Math.max(1, Math.trunc(Number(c.req.query('limit') ?? 50)) || 50));
    const all = usageOf(subscription, c.req.param('kind'), from, to);
    const next = new URL(c.req.url);
    next.searchParams.set('page', String(page + 1));
    return c.json({
      history: all.slice((page - 1) * limit, page * limit),
      links: page * limit < all.length ? { next: next.pathname.replace(/^\/api/, '') + next.search } : {},
    });
  });

import { Hono } from 'hono';

import { requireCode } from '../access/codes';
import { findPrepaid, topUpFrom } from '../books/topUps';
import { empty, filled, readJson, signedIn, type Env } from '../context';
import { addDays, addMonths } from '../data/dates';
import { apiNumber, changeableNumber, ownNumber } from '../ownership';
import type { TopUpOrder } from '../records/account';
import { refuse } from '../refuse';

const amounts = [10, 20, 30, 50];

/** Top-ups of prepaid numbers that go on the bill of another number. */
export const topUps = new Hono<Env>()
  .get('/v1/subscription/:number/top-ups', signedIn, (c) => {
    const { account } = ownNumber(c, c.req.param('number'));
    return c.json({
      topUpAllowed: account.type === 'Postpaid',
      availableAmounts: amounts.map((amount) => ({ amount })),
    });
  })
  .get('/v1/subscription/:number/top-ups/history', signedIn, (c) =>
    c.json({ topUps: ownNumber(c, c.req.param('number')).subscription.topUpOrders ?? [] }),
  )
  .post('/v1/subscription/:number/top-up/availability', signedIn, async (c) => {
    const prepaid = findPrepaid(c.var.world, apiNumber(filled((await readJson(c))['prepaidMsisdn'])));
    return c.json({ available: prepaid !== undefined });
  })
  .post('/v1/subscription/:number/top-up', signedIn, async (c) => {
    const { world } = c.var;
    const payer = changeableNumber(c, c.req.param('number'));
    const { account, subscription } = payer;
    const { prepaidMsisdn, amount, type, otp } = await readJson(c);
    const prepaid = findPrepaid(world, apiNumber(filled(prepaidMsisdn)));
    if (account.type !== 'Postpaid' || !prepaid) return refuse(400, 'top_up_not_allowed');
    if (typeof amount !== 'number' || !amounts.includes(amount)) return refuse(400, 'invalid_amount');
    requireCode(world, `top-up:${subscription.msisdn}`, { to: subscription.msisdn }, otp);

    const isMonthly = type === 'automatic';
    const now = new Date().toISOString();
    const order: TopUpOrder = {
      type: isMonthly ? 'automatic' : 'single',
      status: isMonthly ? 'active' : 'done',
      prepaidMsisdn: prepaid.subscription.msisdn,
      amount,
      createdDate: now,
      // On the last day of the payer's billing period.
      topUpDate: isMonthly ? addDays(addMonths(account.periodStart, 1), -1) : now,
    };
    subscription.topUpOrders = [order, ...(subscription.topUpOrders ?? [])];
    if (isMonthly) world.monthlyTopUps.push({ payer, order });
    else topUpFrom(world, payer, order);
    return c.json({ nextTopUpDate: isMonthly ? order.topUpDate : null });
  })
  .delete('/v1/subscription/:number/top-up', signedIn, (c) => {
    const { topUpOrders = [] } = changeableNumber(c, c.req.param('number')).subscription;
    const prepaidMsisdn = apiNumber(c.req.query('prepaidMsisdn') ?? '');
    const running = topUpOrders.filter(
      (one) => one.status === 'active' && one.prepaidMsisdn === prepaidMsisdn,
    );
    if (running.length === 0) refuse(404, 'top_up_not_found');
    for (const order of running) order.status = 'done';
    return empty(c);
  });

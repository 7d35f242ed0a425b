import { Hono } from 'hono';

import { empty, filled, readJson, signedIn, type Env } from '../context';
import { changeableNumber, ownNumber } from '../ownership';
import { refuse } from '../refuse';

const premiumRates = [0, 30, 60, 100, 200];
const highestStoreLimit = 150;

/** How much may be spent in a month on special numbers, and in the app store. */
export const limits = new Hono<Env>()
  .get('/v1/product/premium-rate/available-amounts', signedIn, (c) => c.json({ amounts: premiumRates }))
  .get('/v1/subscription/:number/premium-rate', signedIn, (c) => {
    const { premiumRateLimit = 30 } = ownNumber(c, c.req.param('number')).subscription;
    return c.json({
      description: 'Limit dotyczy płatnych numerów specjalnych i SMS-ów premium.',
      total: premiumRateLimit,
      used: 0,
      status: 'active',
      productId: 'PREMIUM',
      type: 'limit',
    });
  })
  .patch('/v1/subscription/:number/premium-rate', signedIn, async (c) => {
    const { subscription } = changeableNumber(c, c.req.param('number'));
    const amount = Number(filled((await readJson(c))['amount']));
    if (!premiumRates.includes(amount)) refuse(400, 'invalid_amount');
    subscription.premiumRateLimit = amount;
    return empty(c);
  })
  .get('/v1/subscription/:number/partner/GP/limit', signedIn, (c) => {
    const { storeLimit = 50 } = ownNumber(c, c.req.param('number')).subscription;
    const consentParams = {
      level: 'subscription',
      channel: 'app',
      process: 'limit',
      consentType: 'store_billing',
    };
    return c.json({ amount: storeLimit, usage: 0, consentParams });
  })
  .post('/v1/subscription/:number/partner/GP/limit', signedIn, async (c) => {
    const { subscription } = changeableNumber(c, c.req.param('number'));
    const { amount } = await readJson(c);
    if (typeof amount !== 'number' || amount < 0 || amount > highestStoreLimit)
      return refuse(400, 'invalid_amount');
    subscription.storeLimit = amount;
    return empty(c);
  });

/*
 * Reads and changes two limits kept on a subscription: a premium-rate one picked from a fixed
 * list, and a store one that may be any number from 0 to 150. Reads resolve the number through
 * ownNumber and writes through changeableNumber. Usage is not stored beside the limit but worked
 * out by spentOn at each read. A premium-rate change is also marked as pending until a callback
 * handed to later clears the mark; a store change has no such mark.
 */
import { Hono } from 'hono';

import { spentOn } from '../books/entries';
import { empty, filled, readJson, signedIn, type Env } from '../context';
import { changeableNumber, ownNumber } from '../ownership';
import { refuse } from '../refuse';
import { later } from '../world/orders';

/**
 * The first route offers these amounts and the PATCH accepts no others, so a change here alters
 * both.
 */
const premiumRates = [0, 30, 60, 100, 200];
const highestStoreLimit = 150;

/** How much may be spent in a month on special numbers, and in the app store. */
export const limits = new Hono<Env>()
  .get('/v1/product/premium-rate/available-amounts', signedIn, (c) => c.json({ amounts: premiumRates }))
  .get('/v1/subscription/:number/premium-rate', signedIn, (c) => {
    const { account, subscription } = ownNumber(c, c.req.param('number'));
    return c.json({
      description: 'Limit dotyczy płatnych numerów specjalnych i SMS-ów premium.',
      total: subscription.premiumRateLimit ?? 30,
      used: spentOn(account, subscription.msisdn, 'premiumRate'),
      status: subscription.isPremiumRateChanging ? 'pending' : 'valid',
      productId: 'PREMIUM',
      type: 'LIMIT',
    });
  })
  .patch('/v1/subscription/:number/premium-rate', signedIn, async (c) => {
    const { subscription } = changeableNumber(c, c.req.param('number'));
    // The comparison is made on numbers: "60" becomes 60 and passes, while "45" or text that turns
    // into NaN is not in the list and is refused.
    const amount = Number(filled((await readJson(c))['amount']));
    if (!premiumRates.includes(amount)) refuse(400, 'invalid_amount');
    subscription.premiumRateLimit = amount;
    // The new amount is stored already, so until the callback runs a read shows the new total
    // together with the status pending.
    subscription.isPremiumRateChanging = true;
    later(c.var.world, () => void (subscription.isPremiumRateChanging = false));
    return empty(c);
  })
  .get('/v1/subscription/:number/partner/GP/limit', signedIn, (c) => {
    const { account, subscription } = ownNumber(c, c.req.param('number'));
    const consentParams = {
      level: 'subscription',
      channel: 'app',
      process: 'limit',
      consentType: 'store_billing',
    };
    return c.json({
      amount: subscription.storeLimit ?? 50,
      usage: spentOn(account, subscription.msisdn, 'appStore'),
      consentParams,
    });
  })
  .post('/v1/subscription/:number/partner/GP/limit', signedIn, async (c) => {
    const { subscription } = changeableNumber(c, c.req.param('number'));
    const { amount } = await readJson(c);
    // Unlike the premium-rate route, this one takes no numeric strings. Both ends of the range
    // pass, and the return lets the compiler treat amount as a number below.
    if (typeof amount !== 'number' || amount < 0 || amount > highestStoreLimit)
      return refuse(400, 'invalid_amount');
    subscription.storeLimit = amount;
    return empty(c);
  });

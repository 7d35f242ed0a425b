import { Hono, type Context } from 'hono';

import { charge, isExpired, tellOfChange } from '../books/productChanges';
import { empty, filled, pageUrl, readJson, signedIn, type Env } from '../context';
import { tariffs as all, usualTariff } from '../data/tariffs';
import { changeableNumber, ownNumber } from '../ownership';
import type { Place } from '../records/world';
import { refuse } from '../refuse';
import { later } from '../world/orders';

const withTerms = (c: Context) =>
  all.map((tariff) => ({
    ...tariff,
    documents: [{ name: `Regulamin: ${tariff.name}`, url: pageUrl(c, 'documents/regulamin') }],
  }));

/** Whose plan cannot be changed here: that of a number with a contract, for one. */
const isBound = ({ account, subscription }: Place) =>
  account.type === 'Postpaid' || subscription.hasNoTariffs || isExpired(subscription);

export const tariffs = new Hono<Env>()
  .get('/v1/subscription/:number/tariff', signedIn, (c) => {
    const { account, subscription } = ownNumber(c, c.req.param('number'));
    const { tariffId = usualTariff, nextTariffId } = subscription;
    const isFixed = nextTariffId || isBound({ account, subscription });
    return c.json({
      ...withTerms(c).find(({ id }) => id === tariffId),
      status: nextTariffId ? 'pending' : 'valid',
      accountStatus: isExpired(subscription) ? 'Restricted' : null,
      availableTariffs: isFixed ? [] : withTerms(c).filter(({ id }) => id !== tariffId),
    });
  })
  .patch('/v1/subscription/:number/tariff', signedIn, async (c) => {
    const place = changeableNumber(c, c.req.param('number'));
    const { subscription } = place;
    const id = filled((await readJson(c))['id']);
    const tariff = all.find((one) => one.id === id) ?? refuse(400, 'tariff_not_found');
    if (subscription.nextTariffId) refuse(400, 'tariff_change_pending');
    if (isBound(place)) refuse(400, 'tariff_change_not_allowed');
    charge(place, tariff.changePrice, 'Zmiana taryfy');
    subscription.nextTariffId = id;
    later(c.var.world, () => {
      // What was ordered for the old plan ends with it.
      Object.assign(subscription, { tariffId: id, nextTariffId: undefined, products: undefined });
      tellOfChange(c.var.world, place);
    });
    return empty(c);
  })
  .get('/v1/subscription/:number/tariff/recommendations', signedIn, (c) => {
    ownNumber(c, c.req.param('number'));
    return c.json({ tariffs: all.map(({ name, changePrice }, order) => ({ name, changePrice, order })) });
  });

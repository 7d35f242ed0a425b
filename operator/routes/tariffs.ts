import { Hono, type Context } from 'hono';

import { empty, filled, pageUrl, readJson, signedIn, type Env } from '../context';
import { tariffs as all, usualTariff } from '../data/tariffs';
import { changeableNumber, ownNumber } from '../ownership';
import { refuse } from '../refuse';

const withTerms = (c: Context) =>
  all.map((tariff) => ({
    ...tariff,
    documents: [{ name: `Regulamin: ${tariff.name}`, url: pageUrl(c, 'documents/regulamin') }],
  }));

export const tariffs = new Hono<Env>()
  .get('/v1/subscription/:number/tariff', signedIn, (c) => {
    const { tariffId = usualTariff, nextTariffId } = ownNumber(c, c.req.param('number')).subscription;
    return c.json({
      ...withTerms(c).find(({ id }) => id === tariffId),
      status: nextTariffId ? 'pending' : 'active',
      availableTariffs: nextTariffId ? [] : withTerms(c).filter(({ id }) => id !== tariffId),
    });
  })
  .patch('/v1/subscription/:number/tariff', signedIn, async (c) => {
    const { subscription } = changeableNumber(c, c.req.param('number'));
    const id = filled((await readJson(c))['id']);
    if (!all.some((tariff) => tariff.id === id)) refuse(400, 'tariff_not_found');
    if (subscription.nextTariffId) refuse(400, 'tariff_change_pending');
    subscription.nextTariffId = id;
    return empty(c);
  })
  .get('/v1/subscription/:number/tariff/recommendations', signedIn, (c) => {
    ownNumber(c, c.req.param('number'));
    return c.json({ tariffs: all.map(({ name, changePrice }, order) => ({ name, changePrice, order })) });
  });

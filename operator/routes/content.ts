/*
 * Serves articles, the notification prompt and banners, and accepts app events. Articles and
 * banners come from the data modules; banners are completed per request with addresses, a display
 * time and a priority.
 */
import { Hono } from 'hono';

import { empty, filled, offerUrl, onTheWayIn, pageUrl, readJson, signedIn, type Env } from '../context';
import { articles, notificationPrompt } from '../data/articles';
import { bannersOf } from '../data/banners';
import { refuse } from '../refuse';

export const content = new Hono<Env>()
  .get('/v1/content/enable-notification', onTheWayIn, (c) => c.json(notificationPrompt))
  .get('/v2/content/:id', onTheWayIn, (c) => {
    // Object.hasOwn keeps inherited names such as 'toString' from being taken for articles. A
    // missing one gives false, which leads to the refusal below.
    const article = Object.hasOwn(articles, c.req.param('id')) && articles[c.req.param('id')];
    return c.json({ content: JSON.stringify(article || refuse(404, 'content_not_found')) });
  })
  .get('/v2/banners', signedIn, (c) => {
    const asked = bannersOf(c.req.query('bannerType') ?? '', c.var.session.customer.seesAllBanners);
    // An action containing a colon is taken as a full address and kept; another is turned into an
    // offer address. Priority follows list order, starting at 1.
    return c.json({
      banners: asked.map(({ bannerAction, ...banner }, i) => ({
        ...banner,
        bannerAction: bannerAction.includes(':') ? bannerAction : offerUrl(c, bannerAction),
        bannerImage: pageUrl(c, `images/${banner.id}.svg`),
        displayTime: 6,
        priority: i + 1,
      })),
    });
  })
  .post('/v2/event', onTheWayIn, async (c) => {
    // Called for its check alone; the event is not stored.
    filled((await readJson(c))['eventType']);
    return empty(c);
  });

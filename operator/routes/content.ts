import { Hono } from 'hono';

import { empty, filled, pageUrl, readJson, signedIn, type Env } from '../context';
import { articles, notificationPrompt } from '../data/articles';
import { banners } from '../data/banners';
import { refuse } from '../refuse';

export const content = new Hono<Env>()
  .get('/v1/content/enable-notification', signedIn, (c) => c.json(notificationPrompt))
  .get('/v2/content/:id', signedIn, (c) => {
    const article = Object.hasOwn(articles, c.req.param('id')) && articles[c.req.param('id')];
    return c.json({ content: JSON.stringify(article || refuse(404, 'content_not_found')) });
  })
  .get('/v2/banners', signedIn, (c) => {
    const type = c.req.query('bannerType') ?? '';
    const asked = Object.hasOwn(banners, type) ? (banners[type] ?? []) : [];
    return c.json({
      banners: asked.map((banner, i) => ({
        ...banner,
        bannerImage: pageUrl(c, `images/${banner.id}.svg`),
        displayTime: 6,
        priority: i + 1,
      })),
    });
  })
  .post('/v2/event', signedIn, async (c) => {
    filled((await readJson(c))['eventType']);
    return empty(c);
  });

import { Hono } from 'hono';

import { empty, readJson, signedIn, text, type Env } from '../context';

export const regulations = new Hono<Env>()
  .use(signedIn)
  .get('/statues', (c) => c.json({ documents: [], version: '1' }))
  .post('/statues', async (c) => {
    text((await readJson(c))['version']);
    return empty(c);
  })
  .get('/cross-domain-login/consents', (c) => c.json({ consents: [] }));

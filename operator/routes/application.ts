import { Hono } from 'hono';

import type { Env } from '../context';

/** What the app asks before it shows anything. A journey that wants another answer says so under /operator. */
export const application = new Hono<Env>()
  .get('/v1/maintenance-info', (c) => c.json({ maintenanceMode: false }))
  .get('/v1/application/update', (c) => c.json({ updateRequired: false }));

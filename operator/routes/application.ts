import { Hono } from 'hono';

import type { Env } from '../context';

const flags: Record<string, boolean> = { showCardRegistration: true, showEsimFlow: true, 'login-chat': true };

/** What the app asks before anybody has signed in. */
export const application = new Hono<Env>()
  .get('/v1/maintenance-info', (c) => c.json({ maintenanceMode: false }))
  .get('/v1/application/update', (c) => c.json({ updateRequired: false }))
  .get('/v1/application/feature-flags', (c) => {
    const ids = c.req.query('ids')?.split(',') ?? Object.keys(flags);
    return c.json({ featureFlags: ids.map((id) => ({ id, enabled: flags[id] ?? false })) });
  });

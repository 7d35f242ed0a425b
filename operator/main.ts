import { serve } from '@hono/node-server';

import { app } from './app';

const port = Number(process.env['PORT'] ?? 8080);
serve({ fetch: app.fetch, port }, () => console.log(`http://localhost:${port}`));

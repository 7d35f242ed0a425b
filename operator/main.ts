import { serve } from '@hono/node-server';

import { app } from './app';
import { prepareAppFiles } from './appFiles';
import { demoCustomers } from './data/customers';

const env: Record<string, string | undefined> = process.env;
const port = Number(env['PORT'] ?? 8080);
// With live reload the pages come from another port, which passes on the rest.
const appPort = env['APP_PORT'] ?? port;

// Only this machine reaches it, unless a phone has to.
const hostname = env['OPERATOR_HOST'] ?? '127.0.0.1';

serve({ fetch: app.fetch, port, hostname }, () => {
  console.log(`\nTarvik is at http://localhost:${appPort}\n`);
  for (const { login, secrets, about } of demoCustomers()) {
    const start = `  ${login.replace(/^48/, '').padEnd(28)}  ${secrets[0]?.value.padEnd(17)}  `;
    console.log(start + about.join(`\n${' '.repeat(start.length)}`));
  }
  console.log('\nOne-time codes appear here when they are sent.\n');
}).on('error', (error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE' ? `Port ${port} is taken: set PORT to another one.` : error.message,
  );
  process.exit(1);
});

void prepareAppFiles();

import { fileURLToPath } from 'node:url';

import { freePort } from './port.mjs';
import { localSettings } from './prepare.mjs';
import { start } from './run.mjs';

/** Serves a built page as the app is served, and tells its address. */
export async function serveBuilt(folder) {
  const port = await freePort();
  const operator = fileURLToPath(new URL('../operator/main.ts', import.meta.url));
  start('node', ['--import', import.meta.resolve('tsx'), operator], {
    cwd: folder,
    stdio: 'ignore',
    env: { ...localSettings, PORT: String(port) },
  });
  const address = `http://localhost:${port}/`;
  for (;;) {
    const isThere = await fetch(address).then(
      () => true,
      () => false,
    );
    if (isThere) return address;
    await new Promise((later) => setTimeout(later, 100));
  }
}

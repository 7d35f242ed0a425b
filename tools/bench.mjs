import { fileURLToPath } from 'node:url';

import { buildApp } from './buildApp.mjs';
import { findChromium, installChromium } from './chromium.mjs';
import { freePort } from './port.mjs';
import { installPackages, localSettings } from './prepare.mjs';
import { run, start } from './run.mjs';
import { stop } from './stop.mjs';

await installPackages();
if (!installChromium())
  stop('The measurements need Chromium: install it, or name its program in the variable CHROMIUM.');

/** Serves a built page as the app is served, and tells its address. */
async function serve(folder) {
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

await buildApp('web', 'dist', localSettings);
for (const page of ['blank', 'parts'])
  await buildApp('web', `dist-bench/${page}/dist`, {
    ...localSettings,
    APP_ENTRY: `bench/pages/${page}.tsx`,
  });

const addresses = [await serve('.'), await serve('dist-bench/blank'), await serve('dist-bench/parts')];
process.exitCode = await run('node', [
  '--import',
  import.meta.resolve('tsx'),
  'bench/main.ts',
  ...addresses,
  findChromium(),
  ...process.argv.slice(2),
]);
process.exit();

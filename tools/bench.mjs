import { buildApp } from './buildApp.mjs';
import { findChromium, installChromium } from './chromium.mjs';
import { installPackages, localSettings } from './prepare.mjs';
import { run } from './run.mjs';
import { serveBuilt } from './serveBuilt.mjs';
import { stop } from './stop.mjs';

await installPackages();
if (!installChromium())
  stop('The measurements need Chromium: install it, or name its program in the variable CHROMIUM.');

await buildApp('web', 'dist', localSettings);
for (const page of ['blank', 'parts'])
  await buildApp('web', `dist-bench/${page}/dist`, {
    ...localSettings,
    APP_ENTRY: `bench/pages/${page}.tsx`,
  });

const addresses = [
  await serveBuilt('.'),
  await serveBuilt('dist-bench/blank'),
  await serveBuilt('dist-bench/parts'),
];
process.exitCode = await run('node', [
  '--import',
  import.meta.resolve('tsx'),
  'bench/main.ts',
  ...addresses,
  findChromium(),
  ...process.argv.slice(2),
]);
process.exit();

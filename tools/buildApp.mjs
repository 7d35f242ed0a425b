import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

import { localSettings, quietExpo } from './prepare.mjs';
import { runQuietly } from './run.mjs';
import { stop } from './stop.mjs';

const sources = ['assets', 'core', 'features', 'platform', 'public', 'root', 'shell', 'ui-kit'];
const isSource = (name) =>
  /^(\.env.*|app\.json|package-lock\.json|tsconfig\.json|\w+\.config\.js)$/.test(name);

/** Changes whenever a source, a setting or a package does, or a file comes or goes. */
function fingerprint(settings) {
  const folders = settings.APP_ENTRY ? [...sources, dirname(settings.APP_ENTRY)] : sources;
  const files = [
    ...readdirSync('.').filter(isSource),
    ...folders.flatMap((folder) =>
      readdirSync(folder, { recursive: true, withFileTypes: true })
        .filter((entry) => entry.isFile() && !/\.test\.tsx?$/.test(entry.name))
        .map((entry) => `${entry.parentPath}/${entry.name}`),
    ),
  ].sort();
  // What was handed in may also stand in the environment, as it does under the journeys.
  const given = Object.entries({ ...process.env, ...settings }).filter(([name]) =>
    name.startsWith('EXPO_PUBLIC_'),
  );
  const hash = createHash('sha256').update(JSON.stringify(given.sort()));
  files.forEach((file) => hash.update(`\0${file}\0`).update(readFileSync(file)));
  return hash.digest('hex');
}

/**
 * Takes what several late screens share out of the first load, where the bundler puts it: the page only names it, and
 * platform/lateCode.js loads it before the first of them. The typefaces, which the first drawing needs, come sooner.
 */
function sortFirstLoad(folder) {
  const page = readFileSync(`${folder}/index.html`, 'utf8');
  const faces = readdirSync(folder, { recursive: true }).filter((file) => file.endsWith('.otf'));
  const links = faces.map(
    (file) =>
      `<link rel="preload" as="font" type="font/otf" crossorigin href="/${file.replaceAll('\\', '/')}" />`,
  );
  const rest = page.replace(/<script src="([^"]*\/__common-[^"]*)" defer><\/script>/, (_script, address) => {
    links.push(`<meta name="shared-code" content="${address}" />`);
    return '';
  });
  if (rest.includes('__common')) stop('The page loads late code at once: its form has changed.');
  writeFileSync(`${folder}/index.html`, rest.replace('</head>', `${links.join('\n')}</head>`));
}

/** A bundle in a folder of its own; nothing happens when it is up to date. */
export async function buildApp(platform, folder, settings = {}, options = []) {
  const mark = `${folder}/.sources`;
  const sourcesNow = fingerprint(settings);
  if (existsSync(mark) && readFileSync(mark, 'utf8') === sourcesNow) return;

  console.log(`Building the app for ${platform === 'web' ? 'the browser' : 'Android'} …`);
  // The old bundle serves until the new one is whole.
  const next = `${folder}-${process.pid}`;
  process.once('exit', () => rmSync(next, { recursive: true, force: true }));
  const code = await runQuietly(
    'expo',
    ['export', '--platform', platform, '--output-dir', next, ...options],
    {
      env: { ...quietExpo, CI: '1', ...settings },
    },
  );
  if (code !== 0) stop(`The ${platform} bundle failed: see above.`);
  if (platform === 'web') sortFirstLoad(next);
  writeFileSync(`${next}/.sources`, sourcesNow);
  rmSync(folder, { recursive: true, force: true });
  renameSync(next, folder);
}

/** The Android app as plain scripts: journeys run it without a phone. */
export const buildForJourneys = () =>
  buildApp('android', 'dist-phone', localSettings, ['--no-bytecode', '--no-minify']);

import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';

import { run, runQuietly } from './run.mjs';
import { stop } from './stop.mjs';

const time = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0);

/** Packages as the lock file names them; nothing happens when they are there. */
export async function installPackages() {
  const wanted = JSON.parse(readFileSync('package.json', 'utf8')).engines.node.replace('>=', '');
  if (process.versions.node.localeCompare(wanted, 'en', { numeric: true }) < 0)
    stop(`This needs Node ${wanted} or newer; here is ${process.versions.node}.`);

  if (time('node_modules/.package-lock.json') >= time('package-lock.json')) return;
  console.log('Installing packages (about a minute) …');
  const npm = process.env.npm_execpath ? ['node', [process.env.npm_execpath]] : ['npm', []];
  const code = await run(npm[0], [...npm[1], 'ci', '--include=dev']);
  if (code !== 0) stop('The packages could not be installed: see above.');
}

/** What this machine's app and operator share. The pair opens nothing but the demo operator. */
export const localSettings = {
  EXPO_PUBLIC_SIMULATED_DEVICE: '1',
  EXPO_PUBLIC_CLIENT_ID: process.env.EXPO_PUBLIC_CLIENT_ID ?? 'tarvik-app',
  EXPO_PUBLIC_CLIENT_SECRET: process.env.EXPO_PUBLIC_CLIENT_SECRET ?? 'local-development',
};

/** No questions, and nothing asked of a server elsewhere. */
export const quietExpo = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_UNSTABLE_HEADLESS: '1' };

const sources = ['assets', 'core', 'features', 'platform', 'public', 'root', 'shell', 'ui-kit'];
const isSource = (name) =>
  /^(\.env.*|app\.json|package-lock\.json|tsconfig\.json|\w+\.config\.js)$/.test(name);

/** Changes whenever a source, a setting or a package does, or a file comes or goes. */
function fingerprint(settings) {
  const files = [
    ...readdirSync('.').filter(isSource),
    ...sources.flatMap((folder) =>
      readdirSync(folder, { recursive: true, withFileTypes: true })
        .filter((entry) => entry.isFile() && !/\.test\.tsx?$/.test(entry.name))
        .map((entry) => `${entry.parentPath}/${entry.name}`),
    ),
  ].sort();
  const given = Object.entries({ ...process.env, ...settings }).filter(([name]) =>
    name.startsWith('EXPO_PUBLIC_'),
  );
  const hash = createHash('sha256').update(JSON.stringify(given.sort()));
  files.forEach((file) => hash.update(`\0${file}\0`).update(readFileSync(file)));
  return hash.digest('hex');
}

/** A bundle in a folder of its own; nothing happens when it is up to date. */
export async function buildApp(platform, folder, settings = {}) {
  const mark = `${folder}/.sources`;
  const sourcesNow = fingerprint(settings);
  if (existsSync(mark) && readFileSync(mark, 'utf8') === sourcesNow) return;

  console.log(`Building the app for ${platform === 'web' ? 'the browser' : 'Android'} …`);
  // The old bundle serves until the new one is whole.
  const next = `${folder}-${process.pid}`;
  process.once('exit', () => rmSync(next, { recursive: true, force: true }));
  const code = await runQuietly('expo', ['export', '--platform', platform, '--output-dir', next], {
    env: { ...quietExpo, CI: '1', ...settings },
  });
  if (code !== 0) stop(`The ${platform} bundle failed: see above.`);
  writeFileSync(`${next}/.sources`, sourcesNow);
  rmSync(folder, { recursive: true, force: true });
  renameSync(next, folder);
}

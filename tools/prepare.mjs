import { existsSync, readFileSync, statSync } from 'node:fs';

import { run } from './run.mjs';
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
  EXPO_PUBLIC_ADMINISTRATOR_LINK: '1',
  EXPO_PUBLIC_CLIENT_ID: process.env.EXPO_PUBLIC_CLIENT_ID ?? 'tarvik-app',
  EXPO_PUBLIC_CLIENT_SECRET: process.env.EXPO_PUBLIC_CLIENT_SECRET ?? 'local-development',
};

/** No questions, and nothing asked of a server elsewhere. */
export const quietExpo = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_UNSTABLE_HEADLESS: '1' };

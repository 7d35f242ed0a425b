import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readdirSync, statSync } from 'node:fs';

const run = (command, args, env = {}) => {
  const { status } = spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });
  if (status !== 0) process.exit(status ?? 1);
};
const time = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0);

/** Packages as the lock file names them; nothing happens when they are there. */
export function installPackages() {
  if (time('node_modules/.package-lock.json') >= time('package-lock.json')) return;
  console.log('Installing packages (about a minute) …');
  run('npm', ['ci']);
}

const sources = ['platform', 'core', 'ui-kit', 'shell', 'features', 'root', 'assets', 'public'];
const newest = (folder) =>
  Math.max(0, ...readdirSync(folder, { recursive: true }).map((file) => time(`${folder}/${file}`)));

/** The browser build with the simulated device; nothing happens when no source is newer. */
export function buildApp() {
  if (
    time('dist/index.html') >
    Math.max(...sources.filter(existsSync).map(newest), time('package-lock.json'), time('app.json'))
  )
    return;
  console.log('Building the app …');
  run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', 'dist'], {
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_PUBLIC_SIMULATED_DEVICE: '1',
  });
}

/** The browser that the journeys run in. */
export function installBrowser() {
  const found = () => spawnSync('chromium', ['--version']).status === 0;
  if (found()) return;
  try {
    execFileSync('apt-get', ['update'], { stdio: 'ignore' });
    execFileSync('apt-get', ['install', '-y', 'chromium'], { stdio: 'ignore' });
  } catch {
    /* not root, or no apt: said below */
  }
  if (found()) return;
  console.error('The browser journeys need Chromium: install it so that "chromium" is on the PATH.');
  process.exit(1);
}

export { run };

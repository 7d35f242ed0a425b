import { Buffer } from 'node:buffer';
import { spawn } from 'node:child_process';
import { constants } from 'node:os';
import { fileURLToPath } from 'node:url';

process.chdir(fileURLToPath(new URL('..', import.meta.url)));

/** The programs of installed packages; started as they are, none leaves a shell or a wrapper behind. */
const programs = {
  eslint: 'node_modules/eslint/bin/eslint.js',
  expo: 'node_modules/expo/bin/cli',
  jest: 'node_modules/jest/bin/jest.js',
  knip: 'node_modules/knip/bin/knip.js',
  playwright: 'node_modules/@playwright/test/cli.js',
  prettier: 'node_modules/prettier/bin/prettier.cjs',
  tsc: 'node_modules/typescript/bin/tsc',
};

const isWindows = process.platform === 'win32';
const running = new Set();

// Each program has a process group of its own, so that its helpers end with it.
const end = (child, signal) => {
  try {
    process.kill(isWindows ? child.pid : -child.pid, signal);
  } catch {
    /* it has ended already */
  }
};

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.once(signal, async () => {
    const ends = [...running].map((child) => {
      end(child, 'SIGINT');
      return new Promise((ended) => child.once('exit', ended));
    });
    const patience = new Promise((over) => setTimeout(over, 3000));
    await Promise.race([Promise.all(ends), patience]);
    process.exit(128 + constants.signals[signal]);
  });
}
process.on('exit', () => running.forEach((child) => end(child, 'SIGKILL')));

/** Starts a program that ends with this one. */
export function start(command, args, { env, ...options } = {}) {
  const node = command === 'node' || command in programs;
  const child = spawn(
    node ? process.execPath : command,
    command in programs ? [programs[command], ...args] : args,
    {
      stdio: ['ignore', 'inherit', 'inherit'],
      detached: !isWindows,
      env: { ...process.env, ...env },
      ...options,
    },
  );
  running.add(child);
  child.once('exit', () => {
    end(child, 'SIGKILL');
    running.delete(child);
  });
  return child;
}

/** Runs a program to its end and tells its exit code; one that cannot be started counts as failed. */
export const run = (command, args, options) =>
  new Promise((ended) => {
    start(command, args, options)
      .once('error', () => ended(127))
      .once('close', (code) => ended(code ?? 1));
  });

/** The same, silent unless it fails. */
export async function runQuietly(command, args, options) {
  const output = [];
  const child = start(command, args, { ...options, stdio: ['ignore', 'pipe', 'pipe'] });
  child.stdout.on('data', (part) => output.push(part));
  child.stderr.on('data', (part) => output.push(part));
  const code = await new Promise((ended) => {
    child.once('error', () => ended(127)).once('close', (status) => ended(status ?? 1));
  });
  if (code !== 0) process.stderr.write(Buffer.concat(output));
  return code;
}

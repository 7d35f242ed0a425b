import { defineConfig, devices } from '@playwright/test';

import { findChromium } from './tools/chromium.mjs';
import { freePort } from './tools/port.mjs';

// A port that was named may belong to a running app, which is then tested as it is. Otherwise the journeys start
// a server of their own, so that no other one can answer in its place. The workers read this file again.
const given = process.env.PORT;
process.env.PORT ??= String(await freePort());
const baseURL = `http://localhost:${process.env.PORT}`;

export default defineConfig({
  testDir: './e2e',
  fullyParallel: true,
  workers: '75%',
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  // A busy machine is slow, not wrong.
  timeout: 90_000,
  retries: 1,
  expect: { timeout: 15_000 },
  use: {
    baseURL,
    // Root needs --no-sandbox.
    launchOptions: { executablePath: findChromium(), args: ['--no-sandbox'] },
    locale: 'pl-PL',
    // Recording takes a third of the time.
    trace: 'on-first-retry',
  },
  webServer: {
    command: 'node tools/start.mjs',
    url: baseURL,
    timeout: 300_000,
    gracefulShutdown: { signal: 'SIGTERM', timeout: 5000 },
    reuseExistingServer: Boolean(given),
  },
  projects: [
    { name: 'phone', use: { ...devices['Pixel 7'] }, testIgnore: /desktop/ },
    { name: 'desktop', use: { ...devices['Desktop Chrome'] }, testMatch: /desktop/ },
  ],
});

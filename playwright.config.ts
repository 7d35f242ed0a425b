import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { defineConfig, devices } from '@playwright/test';

// Expo's global types make every process.env value `any`.
const env: Record<string, string | undefined> = process.env;

const port = env['PORT'] ?? '8080';

// Debian's Chromium (apt-get install chromium): Playwright's own browser download is not to be had.
const executablePath = (env['PATH'] ?? '')
  .split(delimiter)
  .map((folder) => join(folder, 'chromium'))
  .find((file) => existsSync(file));

export default defineConfig({
  testDir: './e2e',
  fullyParallel: true,
  workers: 4,
  forbidOnly: Boolean(env['CI']),
  reporter: 'list',
  use: {
    baseURL: `http://localhost:${port}`,
    // Root needs --no-sandbox.
    launchOptions: { executablePath, args: ['--no-sandbox'] },
    locale: 'pl-PL',
    trace: 'retain-on-failure',
  },
  webServer: {
    command: 'node --import tsx operator/main.ts',
    url: `http://localhost:${port}`,
    reuseExistingServer: true,
  },
  projects: [
    { name: 'phone', use: { ...devices['Pixel 7'] }, testIgnore: /desktop/ },
    { name: 'desktop', use: { ...devices['Desktop Chrome'] }, testMatch: /desktop/ },
  ],
});

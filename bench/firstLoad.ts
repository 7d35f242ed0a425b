/*
 * Compares the app's first load with that of a blank Expo app: the kilobytes that come before the
 * first screen and the time until it is drawn. It also times how long a stored inbox of 100
 * messages takes to come back, set beside the blank app's first screen. Each visit has a browser
 * context of its own, so nothing is cached from the one before.
 */
import { gzipSync } from 'node:zlib';

import type { Browser } from '@playwright/test';

import { firstDrawn, medians, openPhone } from './browser';
import { print } from './report';
import type { Pages } from './pages';

/**
 * Compresses the file here, so that the size does not depend on how the server sends it.
 */
const gzipped = async (url: string) =>
  gzipSync(Buffer.from(await (await fetch(url)).arrayBuffer()), { level: 9 }).length / 1024;

/** A phone on the move, where what is loaded before the first screen delays it. */
const slowNetwork = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 90_000 };

/** Kilobytes of the page and of all code that had come when the first screen was drawn. */
async function firstLoad(browser: Browser, url: string) {
  const page = await openPhone(browser, url);
  const session = await page.context().newCDPSession(page);
  await session.send('Network.emulateNetworkConditions', slowNetwork);
  await page.goto(url, { waitUntil: 'commit' });
  const drawn = await firstDrawn(page);
  // `responseEnd` and the first paint both count from the start of the navigation, so they can be
  // compared. Code that arrives after the paint is left out.
  const scripts = await page.evaluate(
    (end) =>
      (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd > 0 && responseEnd <= end)
        .map(({ name }) => name),
    drawn,
  );
  await page.context().close();
  const sizes = await Promise.all([url, ...new Set(scripts)].map(gzipped));
  return sizes.reduce((sum, size) => sum + size, 0);
}

async function firstScreen(browser: Browser, url: string) {
  const page = await openPhone(browser, url);
  await page.goto(url);
  const time = await firstDrawn(page);
  await page.context().close();
  return time;
}

export async function measureFirstLoad(browser: Browser, { app, blank, parts }: Pages) {
  print({
    what: 'first load, gzipped (blank Expo app)',
    value: await firstLoad(browser, app),
    reference: await firstLoad(browser, blank),
    unit: 'KB',
    aim: 4,
  });

  // Both are opened in each round, so that a busy spell of the machine touches the two alike.
  const drawn = await medians(5, async () => ({
    app: await firstScreen(browser, app),
    blank: await firstScreen(browser, blank),
  }));
  print({ what: 'first drawn screen (blank Expo app)', value: drawn.app, reference: drawn.blank });

  const page = await openPhone(browser, parts);
  await page.goto(parts);
  await page.waitForFunction(() => globalThis.measures);
  await page.evaluate(() => globalThis.measures!.fillInbox(100));
  const restored = await medians(5, () => page.evaluate(() => globalThis.measures!.restore()));
  // The time of a store that came back empty or partly filled would tell nothing, so a median
  // count other than 100 stops the run.
  if (restored.messages !== 100) throw new Error(`The inbox holds ${restored.messages} messages, not 100`);
  await page.context().close();
  print({
    what: 'state with 100 messages restored (first screen of a blank Expo app)',
    value: restored.time,
    reference: drawn.blank,
  });
}

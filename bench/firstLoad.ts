import { gzipSync } from 'node:zlib';

import type { Browser } from '@playwright/test';

import { firstDrawn, medians, openPhone } from './browser';
import { print } from './report';
import type { Pages } from './pages';

const get = async (url: string) => Buffer.from(await (await fetch(url)).arrayBuffer());

/** Kilobytes of the page and of every script that it names, each gzipped. */
async function firstLoad(url: string) {
  const page = await get(url);
  const scripts = [...page.toString().matchAll(/<script src="([^"]+)"/g)].map(([, path]) => get(url + path!));
  const files = [page, ...(await Promise.all(scripts))];
  return files.reduce((sum, file) => sum + gzipSync(file, { level: 9 }).length, 0) / 1024;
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
    what: 'first load, gzipped, beside a blank Expo app',
    value: await firstLoad(app),
    reference: await firstLoad(blank),
    unit: 'KB',
    aim: { of: 'ratio', below: 4 },
  });

  const drawn = await medians(9, async () => ({
    app: await firstScreen(browser, app),
    blank: await firstScreen(browser, blank),
  }));
  print({ what: 'first drawn screen, beside a blank Expo app', value: drawn.app, reference: drawn.blank });

  const page = await openPhone(browser, parts);
  await page.goto(parts);
  await page.waitForFunction(() => globalThis.measures);
  await page.evaluate(() => globalThis.measures!.fillInbox(100));
  const restored = await medians(15, () => page.evaluate(() => globalThis.measures!.restore()));
  if (restored.messages !== 100) throw new Error(`The inbox holds ${restored.messages} messages, not 100`);
  await page.context().close();
  print({
    what: 'state with 100 inbox messages restored, beside the start of a blank Expo app',
    value: restored.time,
    reference: drawn.blank,
  });
}

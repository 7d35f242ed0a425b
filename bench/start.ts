import type { Browser } from '@playwright/test';

import { firstDrawn, medians, openPhone, SLOWDOWN } from './browser';
import type { Pages } from './pages';
import { print } from './report';

/** How long the start picture plays; whatever the next screen waits for has this time. */
const GATE = 4000;

const longestBlock = (tasks: { duration: number }[]) => Math.max(0, ...tasks.map(({ duration }) => duration));

async function start(browser: Browser, url: string, slowdown: number) {
  const page = await openPhone(browser, url, slowdown);
  await page.goto(url);
  const gateEnd = (await firstDrawn(page)) + GATE;
  // Looked for in every frame: a locator looks twice a second only.
  const shown = await page.waitForFunction(() =>
    document.body.textContent.includes('Dalej') ? performance.now() : 0,
  );
  const nextScreen = await shown.jsonValue();
  await page.waitForLoadState('networkidle');
  const loads = await page.evaluate(() =>
    performance.getEntriesByType('resource').map((entry) => {
      const { name, startTime, responseEnd } = entry as PerformanceResourceTiming;
      return { name, startTime, responseEnd };
    }),
  );
  const blocked = await page.evaluate(() => globalThis.blocked);
  await page.context().close();
  return {
    unfinished: loads.filter(({ startTime, responseEnd }) => startTime < gateEnd && responseEnd > gateEnd)
      .length,
    waited: Math.max(0, nextScreen - gateEnd),
    blocked: longestBlock(blocked.filter(({ startTime }) => startTime < nextScreen)),
  };
}

async function startBlank(browser: Browser, url: string) {
  const page = await openPhone(browser, url, SLOWDOWN);
  await page.goto(url);
  await firstDrawn(page);
  await page.waitForLoadState('networkidle');
  const blocked = await page.evaluate(() => globalThis.blocked);
  await page.context().close();
  return { blocked: longestBlock(blocked) };
}

export async function measureStart(browser: Browser, { app, blank }: Pages) {
  const slow = await medians(5, () => start(browser, app, SLOWDOWN));
  const fast = await medians(3, () => start(browser, app, 1));
  const { blocked } = await medians(5, () => startBlank(browser, blank));
  const slowed = `${SLOWDOWN} × slower`;
  print({
    what: `start, ${slowed}: loads unfinished after ${GATE} ms (full speed)`,
    value: slow.unfinished,
    reference: fast.unfinished,
    unit: '',
    aim: { of: 'value', below: 0 },
  });
  print({
    what: `start, ${slowed}: wait after the picture (full speed)`,
    value: slow.waited,
    reference: fast.waited,
  });
  print({
    what: `start, ${slowed}: longest time without an answer (blank Expo app)`,
    value: slow.blocked,
    reference: blocked,
    aim: { of: 'value', below: 200 },
  });
}

import { chromium, devices, type Browser, type Page } from '@playwright/test';

/** How many times slower than this machine a cheap phone is taken to be. */
const SLOWDOWN = 4;
/** Milliseconds that each request takes on the way. */
const DELAY = 200;

/** A phone-like browser, as quick as this machine until `slowDown`. */
export async function openPhone(browser: Browser, url: string) {
  const context = await browser.newContext({ ...devices['Pixel 7'], locale: 'pl-PL' });
  await context.addCookies([{ name: 'world', value: crypto.randomUUID(), url }]);
  const page = await context.newPage();
  // tsx wraps named functions in a helper of its own, which the page lacks.
  await page.addInitScript('globalThis.__name = (named) => named');
  await page.addInitScript(() => {
    globalThis.blocked = [];
    new PerformanceObserver((list) => {
      list
        .getEntries()
        .forEach(({ startTime, duration }) => globalThis.blocked.push({ startTime, duration }));
    }).observe({ type: 'longtask', buffered: true });

    // What waits for data moves without an end, and nothing else does.
    globalThis.isWaiting = () =>
      document.getAnimations().some(({ effect }) => {
        const part =
          effect instanceof KeyframeEffect && effect.getTiming().iterations === Infinity && effect.target;
        if (!part || !part.checkVisibility()) return false;
        const { top, bottom, left, right } = part.parentElement!.getBoundingClientRect();
        return bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
      });
  });
  return page;
}

declare global {
  /** The times during which the page did not answer, from 50 ms on. */
  var blocked: { startTime: number; duration: number }[];
  /** Whether a skeleton or the like is in sight. */
  var isWaiting: () => boolean;
}

/** From here on the page has a cheap phone's processor and a mobile network. */
export async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await session.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: DELAY,
    downloadThroughput: -1,
    uploadThroughput: -1,
  });
}

export const startBrowser = (executablePath?: string) =>
  chromium.launch({ executablePath, args: ['--no-sandbox'] });

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!;

/** The middle of several results, for each of their numbers. */
export function middle<Name extends string>(results: Record<Name, number>[]): Record<Name, number> {
  const names = Object.keys(results[0]!) as Name[];
  return Object.fromEntries(names.map((name) => [name, median(results.map((one) => one[name]))])) as Record<
    Name,
    number
  >;
}

export async function medians<Name extends string>(runs: number, run: () => Promise<Record<Name, number>>) {
  const results: Record<Name, number>[] = [];
  for (let i = 0; i < runs; i++) results.push(await run());
  return middle(results);
}

/** When the page first showed anything, in milliseconds from its opening. */
export const firstDrawn = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        new PerformanceObserver((list) => {
          const first = list.getEntriesByName('first-contentful-paint')[0];
          if (first) resolve(first.startTime);
        }).observe({ type: 'paint', buffered: true });
      }),
  );

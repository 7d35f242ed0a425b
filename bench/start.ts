import type { Browser } from '@playwright/test';

import { firstDrawn, medians, openPhone, slowDown } from './browser';
import { signInUpToHome } from './goHome';
import type { Pages } from './pages';
import { print } from './report';

/** How long the start picture plays; whatever the next screen waits for has this time. */
const GATE = 4000;
const SLOWDOWN = 4;

const longestBlock = (tasks: { duration: number }[]) => Math.max(0, ...tasks.map(({ duration }) => duration));

async function start(browser: Browser, url: string, slowdown: number) {
  const page = await openPhone(browser, url, slowdown);
  await page.goto(url);
  const gateEnd = (await firstDrawn(page)) + GATE;
  await page.getByRole('button', { name: 'Dalej' }).waitFor();
  const nextScreen = await page.evaluate(() => performance.now());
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

/** Milliseconds from the press of each tab that was never open until its screen is drawn; the longest counts. */
async function pressTabs(browser: Browser, url: string, slowdown: number) {
  const page = await openPhone(browser, url);
  const last = await signInUpToHome(page, url, 'piotr@example.com', 'haslo-piotra');
  await last.click();
  await page.getByRole('tab', { name: 'Start' }).waitFor();
  await page.waitForLoadState('networkidle');
  await slowDown(page, slowdown);

  const times: number[] = [];
  for (const name of ['Płatności', 'Usługi', 'Profil', 'Pomoc']) {
    const tab = page.getByRole('tab', { name });
    const drawn = tab.evaluate((element) => {
      const screens = () => document.querySelectorAll('[role=main], main').length;
      const before = screens();
      return new Promise<number>((resolve) => {
        element.addEventListener('pointerup', ({ timeStamp }) => {
          const look = () => {
            const isDrawn = element.ariaSelected === 'true' && screens() > before;
            requestAnimationFrame(isDrawn ? (frame) => resolve(frame - timeStamp) : look);
          };
          look();
        });
      });
    });
    await tab.tap();
    times.push(await drawn);
    await page.waitForTimeout(500); // the slide to the tab
  }
  await page.context().close();
  return { longest: Math.max(...times) };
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

  const tabs = await medians(3, () => pressTabs(browser, app, SLOWDOWN));
  const fastTabs = await medians(1, () => pressTabs(browser, app, 1));
  print({
    what: `tab press to drawn tab, ${slowed} (full speed)`,
    value: tabs.longest,
    reference: fastTabs.longest,
    aim: { of: 'value', below: 100 },
  });
}

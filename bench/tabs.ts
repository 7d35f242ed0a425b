import { setTimeout as pause } from 'node:timers/promises';

import type { Browser, Locator } from '@playwright/test';

import { fingerOn } from '../e2e/finger';
import { medians, openPhone, slowDown, SLOWDOWN } from './browser';
import { signInUpToHome } from './goHome';
import type { Pages } from './pages';
import { print } from './report';

/** Milliseconds for which a quick finger is on the glass. */
const FINGER = 80;

/** The checks that come with Playwright's own `tap()` run in the page, and would be measured too. */
async function tap(control: Locator, duration: number) {
  const { x, y, width, height } = (await control.boundingBox())!;
  const { down, lift } = await fingerOn(control.page());
  // A finger does not wait for a busy page.
  const touch = down(x + width / 2, y + height / 2);
  await pause(duration);
  await Promise.all([touch, lift()]);
}

/** Milliseconds from the lifted finger until the tab's page is painted in the window, with its own words on it. */
async function press(tab: Locator, duration: number) {
  const seen = await tab.evaluateHandle((element) => {
    const inSight = () =>
      [...document.querySelectorAll('main')].find((page) => {
        const { left, width } = page.getBoundingClientRect();
        return width > 0 && Math.abs(left) < 1;
      });
    const before = inSight();
    const isDrawn = () => element.ariaSelected === 'true' && inSight() !== before && inSight()?.textContent;
    const time = new Promise<number>((resolve) => {
      element.addEventListener('pointerup', ({ timeStamp }) => {
        const look = () => {
          if (!isDrawn()) return void requestAnimationFrame(look);
          // The first task after the frame.
          void scheduler.postTask(() => resolve(performance.now() - timeStamp), {
            priority: 'user-blocking',
          });
        };
        requestAnimationFrame(look);
      });
    });
    return { time };
  });
  await tap(tab, duration);
  return seen.evaluate(({ time }) => time);
}

/** Presses each tab that was never open; the longest time counts. */
async function pressTabs(browser: Browser, url: string, slowdown: number, duration: number) {
  const page = await openPhone(browser, url);
  const last = await signInUpToHome(page, url, 'piotr@example.com', 'haslo-piotra');
  await last.click();
  await page.getByRole('tab', { name: 'Start' }).waitFor();
  await slowDown(page, slowdown);

  const times: number[] = [];
  for (const name of ['Płatności', 'Usługi', 'Profil', 'Pomoc']) {
    await page.waitForTimeout(2000); // the customer reads
    times.push(await press(page.getByRole('tab', { name }), duration));
  }
  await page.context().close();
  return { longest: Math.max(...times) };
}

export async function measureTabs(browser: Browser, { app }: Pages) {
  const finger = await medians(5, () => pressTabs(browser, app, SLOWDOWN, FINGER));
  const fast = await pressTabs(browser, app, 1, FINGER);
  print({
    what: `tab press of ${FINGER} ms to drawn tab, ${SLOWDOWN} × slower (full speed)`,
    value: finger.longest,
    reference: fast.longest,
    aim: { of: 'value', below: 100 },
  });
  // The page gets ready while the finger is down: this is what it takes without that time.
  const instant = await medians(3, () => pressTabs(browser, app, SLOWDOWN, 0));
  print({
    what: `tab press of 0 ms to drawn tab, ${SLOWDOWN} × slower (of ${FINGER} ms)`,
    value: instant.longest,
    reference: finger.longest,
  });
}

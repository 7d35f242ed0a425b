import type { Browser, Locator } from '@playwright/test';

import { medians, openPhone, slowDown, SLOWDOWN } from './browser';
import { signInUpToHome } from './goHome';
import type { Pages } from './pages';
import { print } from './report';

/** Milliseconds from the press until the tab's page stands in the window, and until it has its own words on it. */
async function press(tab: Locator) {
  const seen = await tab.evaluateHandle((element) => {
    const before = new Set(document.querySelectorAll('main'));
    const pageInSight = () =>
      [...document.querySelectorAll('main')].find((page) => {
        const { left, width } = page.getBoundingClientRect();
        return !before.has(page) && width > 0 && Math.abs(left) < 1;
      });
    /** When the first frame has been painted of which something is true. */
    const painted = (isTrue: () => unknown) =>
      new Promise<number>((resolve) => {
        const look = () => {
          if (!isTrue()) return void requestAnimationFrame(look);
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = () => resolve(performance.now());
          port2.postMessage(null);
        };
        requestAnimationFrame(look);
      });
    const times = new Promise<number>((resolve) => {
      element.addEventListener('pointerup', ({ timeStamp }) => resolve(timeStamp));
    }).then(async (pressed) => {
      const [drawn, worded] = await Promise.all([
        painted(() => element.ariaSelected === 'true' && pageInSight()),
        painted(() => pageInSight()?.textContent),
      ]);
      return { drawn: drawn - pressed, worded: worded - pressed };
    });
    return { times };
  });
  await tab.tap();
  return seen.evaluate(({ times }) => times);
}

/** Presses each tab that was never open; the longest times count. */
async function pressTabs(browser: Browser, url: string, slowdown: number) {
  const page = await openPhone(browser, url);
  const last = await signInUpToHome(page, url, 'piotr@example.com', 'haslo-piotra');
  await last.click();
  await page.getByRole('tab', { name: 'Start' }).waitFor();
  await slowDown(page, slowdown);

  const times = [];
  for (const name of ['Płatności', 'Usługi', 'Profil', 'Pomoc']) {
    await page.waitForTimeout(2000); // the customer reads
    times.push(await press(page.getByRole('tab', { name })));
  }
  await page.context().close();
  return {
    drawn: Math.max(...times.map(({ drawn }) => drawn)),
    worded: Math.max(...times.map(({ worded }) => worded)),
  };
}

export async function measureTabs(browser: Browser, { app }: Pages) {
  const slow = await medians(5, () => pressTabs(browser, app, SLOWDOWN));
  const fast = await pressTabs(browser, app, 1);
  print({
    what: `tab press to drawn tab, ${SLOWDOWN} × slower (full speed)`,
    value: slow.drawn,
    reference: fast.drawn,
    aim: { of: 'value', below: 100 },
  });
  print({
    what: `tab press to the tab's own words, ${SLOWDOWN} × slower (full speed)`,
    value: slow.worded,
    reference: fast.worded,
  });
}

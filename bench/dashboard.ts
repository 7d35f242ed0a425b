import type { Browser, Page } from '@playwright/test';

import { medians, openPhone, slowDown } from './browser';
import { signInUpToHome } from './goHome';
import type { Pages } from './pages';
import { print } from './report';

const SLOWDOWN = 4;
const customers = {
  1: ['ewa@example.com', 'haslo-ewy'],
  10: ['numery-10@example.com', 'haslo-numery'],
  100: ['numery-100@example.com', 'haslo-numery'],
  1000: ['numery-1000@example.com', 'haslo-numery'],
} as const;

/** Milliseconds from the next press until nothing on the page has changed for half a second, less that half second. */
const untilStill = (page: Page) =>
  page.evaluate(() => {
    const QUIET = 500;
    return new Promise<number>((resolve) => {
      document.addEventListener(
        'pointerup',
        ({ timeStamp }) => {
          let last = timeStamp;
          new MutationObserver(() => (last = performance.now())).observe(document, {
            subtree: true,
            childList: true,
            characterData: true,
          });
          const look = () => {
            const hasNumbers = document.querySelector('main [role=button], main button') !== null;
            if (hasNumbers && performance.now() - last > QUIET) resolve(last - timeStamp);
            else setTimeout(look, 50);
          };
          setTimeout(look, QUIET);
        },
        { once: true },
      );
    });
  });

/** The frames while a finger scrolls: the longest, in milliseconds. */
async function scroll(page: Page) {
  const frames = page.evaluate(
    () =>
      new Promise<number[]>((resolve) => {
        const times: number[] = [];
        const next = (time: number) => {
          times.push(time);
          if (time - times[0]! < 2500) requestAnimationFrame(next);
          else resolve(times.slice(1).map((one, i) => one - times[i]!));
        };
        requestAnimationFrame(next);
      }),
  );
  const session = await page.context().newCDPSession(page);
  await session.send('Input.synthesizeScrollGesture', {
    x: 200,
    y: 600,
    yDistance: -3000,
    speed: 1500,
    gestureSourceType: 'touch',
  });
  return Math.max(...(await frames));
}

async function openDashboard(browser: Browser, url: string, [login, password]: readonly [string, string]) {
  const page = await openPhone(browser, url);
  const last = await signInUpToHome(page, url, login, password);
  await page.waitForLoadState('networkidle');
  await slowDown(page, SLOWDOWN);
  const requests: string[] = [];
  page.on('request', (request) => requests.push(request.url()));
  const still = untilStill(page);
  await last.tap();
  const drawn = await still;
  const asked = requests.filter((address) => address.includes('/api/')).length;
  const frame = await scroll(page);
  await page.context().close();
  return { drawn, asked, frame };
}

export async function measureDashboard(browser: Browser, { app }: Pages) {
  const measure = (count: keyof typeof customers) =>
    medians(3, () => openDashboard(browser, app, customers[count]));
  const ten = await measure(10);
  const results = [
    ['1', await measure(1)],
    ['10', ten],
    ['100', await measure(100)],
    ['1,000', await measure(1000)],
  ] as const;

  for (const [count, { drawn, asked, frame }] of results) {
    const what = `dashboard of ${count}, beside 10, at ${SLOWDOWN} times slower:`;
    const aim = { of: 'ratio', below: 2 } as const;
    print({ what: `${what} drawn and still`, value: drawn, reference: ten.drawn, aim });
    print({ what: `${what} requests until then`, value: asked, reference: ten.asked, unit: '', aim });
    print({
      what: `${what} longest scrolled frame`,
      value: frame,
      reference: ten.frame,
      aim: { of: 'value', below: 50 },
    });
  }
}

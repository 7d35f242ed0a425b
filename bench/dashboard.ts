import type { Browser, Locator, Page } from '@playwright/test';

import { middle, openPhone, slowDown, SLOWDOWN } from './browser';
import { signInUpToHome } from './goHome';
import type { Pages } from './pages';
import { print } from './report';
import { longestScrolledFrames } from './scroll';

const ROUNDS = 3;
const customers = [
  { numbers: '1', login: 'ewa@example.com', password: 'haslo-ewy' },
  { numbers: '10', login: 'numery-10@example.com', password: 'haslo-numery' },
  { numbers: '100', login: 'numery-100@example.com', password: 'haslo-numery' },
  { numbers: '1,000', login: 'numery-1000@example.com', password: 'haslo-numery' },
];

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

type Measured = Awaited<ReturnType<typeof openDashboard>>;

async function openDashboard(page: Page, last: Locator) {
  await slowDown(page, SLOWDOWN);
  const requests: string[] = [];
  page.on('request', (request) => requests.push(request.url()));
  const still = untilStill(page);
  await last.tap();
  const drawn = await still;
  const asked = requests.filter((address) => address.includes('/api/')).length;
  const frames = await longestScrolledFrames(page);
  await page.context().close();
  return { drawn, asked, ...frames };
}

export async function measureDashboard(browser: Browser, { app }: Pages) {
  const results = customers.map(({ numbers }) => ({ numbers, runs: [] as Measured[] }));
  for (let round = 0; round < ROUNDS; round++) {
    // All sign in at once, then their dashboards open one after the other.
    const ready = await Promise.all(
      customers.map(async ({ login, password }) => {
        const page = await openPhone(browser, app);
        const last = await signInUpToHome(page, app, login, password);
        await page.waitForLoadState('networkidle');
        return { page, last };
      }),
    );
    for (const [i, { page, last }] of ready.entries()) results[i]!.runs.push(await openDashboard(page, last));
  }

  const ten = middle(results.find(({ numbers }) => numbers === '10')!.runs);
  for (const { numbers, runs } of results) {
    const { drawn, asked, ...frames } = middle(runs);
    const what = `dashboard of ${numbers}, ${SLOWDOWN} × slower:`;
    const aim = { of: 'ratio', below: 2 } as const;
    print({ what: `${what} drawn and still (of 10)`, value: drawn, reference: ten.drawn, aim });
    print({ what: `${what} requests (of 10)`, value: asked, reference: ten.asked, unit: '', aim });
    for (const manner of Object.keys(frames) as (keyof typeof frames)[])
      print({
        what: `${what} longest frame, ${manner} (worst round)`,
        value: frames[manner],
        reference: Math.max(...runs.map((run) => run[manner])),
        aim: { of: 'value', below: 50 },
      });
  }
}

import { setTimeout as pause } from 'node:timers/promises';

import type { Locator } from '@playwright/test';

import { fingerOn } from '../e2e/finger';

/** Milliseconds for which a quick finger is on the glass. */
const FINGER = 80;

/** The checks that come with Playwright's own `tap()` run in the page, and would be measured too. */
async function tap(control: Locator) {
  await control.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await control.boundingBox())!;
  const { down, lift } = await fingerOn(control.page());
  // A finger does not wait for a busy page.
  const touch = down(x + width / 2, y + height / 2);
  await pause(FINGER);
  await Promise.all([touch, lift()]);
}

/**
 * Presses what leads to another screen. Gives the milliseconds from the lifted finger until the next screen's first
 * frame, and until nothing on it waits for data any more.
 */
export async function press(control: Locator) {
  const seen = await control.evaluateHandle((element) => {
    const CALM = 300;
    const onTop = () =>
      document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.closest('main, [role=main]');
    const before = onTop();
    const time = new Promise<{ first: number; drawn: number }>((resolve, reject) => {
      setTimeout(
        () => reject(new Error(`Nothing has come of the press on "${element.textContent}"`)),
        60_000,
      );
      element.addEventListener('pointerup', ({ timeStamp }) => {
        let first = 0;
        let waited = 0;
        const look = () => {
          const now = performance.now();
          const screen = onTop();
          if (!first && screen && screen !== before) first = waited = now;
          if (first && globalThis.isWaiting()) waited = now;
          if (first && now - waited > CALM) resolve({ first: first - timeStamp, drawn: waited - timeStamp });
          else requestAnimationFrame(look);
        };
        requestAnimationFrame(look);
      });
    });
    return { time };
  });
  await tap(control);
  return seen.evaluate(({ time }) => time);
}

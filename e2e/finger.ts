import type { Page } from '@playwright/test';

type Point = [x: number, y: number];

const STEPS = 12;

/** Sends touches one by one: a browser without a window takes a whole gesture, but does not move for it. */
export async function fingerOn(page: Page) {
  const session = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  return {
    down: (x: number, y: number) => send('touchStart', { x, y }),
    move: (x: number, y: number) => send('touchMove', { x, y }),
    lift: () => send('touchEnd'),
  };
}

/** Puts a finger down and moves it in a straight line. Gives the function that lifts it. */
export async function swipe(page: Page, [x, y]: Point, [endX, endY]: Point) {
  const { down, move, lift } = await fingerOn(page);
  await down(x, y);
  for (let step = 1; step <= STEPS; step++)
    await move(x + ((endX - x) * step) / STEPS, y + ((endY - y) * step) / STEPS);
  return lift;
}

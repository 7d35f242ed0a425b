import type { Page } from '@playwright/test';

type Point = [x: number, y: number];

const STEPS = 12;

/** Puts a finger down and moves it in a straight line. Gives the function that lifts it. */
export async function swipe(page: Page, [x, y]: Point, [endX, endY]: Point) {
  const session = await page.context().newCDPSession(page);
  await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] });
  for (let step = 1; step <= STEPS; step++) {
    const touchPoints = [{ x: x + ((endX - x) * step) / STEPS, y: y + ((endY - y) * step) / STEPS }];
    await session.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints });
  }
  return () => session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

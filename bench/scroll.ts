import { setTimeout as pause } from 'node:timers/promises';

import type { Page } from '@playwright/test';

const SWIPES = 6;
const FROM = 700;
const TO = 200;
/** With a step in each frame: 1,500 points a second. */
const STEP = 25;
const FRAME = 1000 / 60;

/** Touches one by one: a browser without a window takes a whole gesture of the finger, but does not move for it. */
async function swipeUp(page: Page) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 200, y }] : [] });
  for (let swipe = 0; swipe < SWIPES; swipe++) {
    // A finger does not wait for a busy page.
    const touches = [touch('touchStart', FROM)];
    for (let y = FROM - STEP; y >= TO; y -= STEP) {
      await pause(FRAME);
      touches.push(touch('touchMove', y));
    }
    await Promise.all([...touches, touch('touchEnd')]);
  }
}

/** The longest frame, in milliseconds, while a finger throws the list upwards again and again. */
export async function longestScrolledFrame(page: Page) {
  const seen = await page.evaluateHandle(() => {
    const seen = { frames: [] as number[], list: undefined as Element | undefined };
    const next = (time: number) => {
      seen.frames.push(time);
      requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
    document.addEventListener('scroll', ({ target }) => (seen.list = target as Element), true);
    return seen;
  });
  await swipeUp(page);
  const { frames, moved, room } = await seen.evaluate(({ frames, list }) => ({
    frames,
    moved: list?.scrollTop ?? 0,
    room: list ? list.scrollHeight - list.clientHeight : Infinity,
  }));
  if (moved + 1 < Math.min(room, SWIPES * (FROM - TO)))
    throw new Error(`The list has moved by ${moved} points only: its frames tell nothing`);
  return Math.round(Math.max(...frames.slice(1).map((time, i) => time - frames[i]!)));
}

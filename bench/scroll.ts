import { setTimeout as pause } from 'node:timers/promises';

import type { Page } from '@playwright/test';

const FROM = 700;
const TO = 200;
/** With a step in each frame: 1,500 points a second. */
const STEP = 25;
const FRAME = 1000 / 60;

interface Manner {
  swipes: number;
  /** Milliseconds for which the finger holds the list at the end of a swipe. Without them the list flies on. */
  hold: number;
}

export const manners = {
  /** Looking for a number. */
  thrown: { swipes: 6, hold: 0 },
  /** Going through all of them, with a second's look at each windowful. */
  read: { swipes: 5, hold: 1000 },
} satisfies Record<string, Manner>;

/** Touches one by one: a browser without a window takes a whole gesture of the finger, but does not move for it. */
async function swipeUp(page: Page, { swipes, hold }: Manner) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 200, y }] : [] });
  for (let swipe = 0; swipe < swipes; swipe++) {
    // A finger does not wait for a busy page.
    const touches = [touch('touchStart', FROM)];
    for (let y = FROM - STEP; y >= TO; y -= STEP) {
      await pause(FRAME);
      touches.push(touch('touchMove', y));
    }
    await pause(hold);
    await Promise.all([...touches, touch('touchEnd')]);
  }
}

/** The longest of the frames in which the list has moved, in milliseconds. It is left at its top, at rest. */
export async function longestScrolledFrame(page: Page, manner: Manner) {
  const seen = await page.evaluateHandle(() => {
    const seen = { longest: 0, list: undefined as Element | undefined };
    let hasMoved = false;
    const note = ({ target }: Event) => {
      seen.list = target as Element;
      hasMoved = true;
    };
    document.addEventListener('scroll', note, true);
    const after = (before: number) => (now: number) => {
      if (hasMoved) seen.longest = Math.max(seen.longest, now - before);
      hasMoved = false;
      requestAnimationFrame(after(now));
    };
    requestAnimationFrame((now) => requestAnimationFrame(after(now)));
    return seen;
  });
  await swipeUp(page, manner);
  const { longest, moved, room } = await seen.evaluate(({ longest, list }) => ({
    longest,
    moved: list?.scrollTop ?? 0,
    room: list ? list.scrollHeight - list.clientHeight : Infinity,
  }));
  if (moved < Math.min(room, manner.swipes * (FROM - TO)) / 2)
    throw new Error(`The list has moved by ${moved} points only: its frames tell nothing`);
  await seen.evaluate(({ list }) => void (list!.scrollTop = 0));
  await pause(2000);
  return Math.round(longest);
}

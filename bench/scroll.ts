import { setTimeout as pause } from 'node:timers/promises';

import type { Page } from '@playwright/test';

import { fingerOn } from '../e2e/finger';

const LOWEST = 700;
const HIGHEST = 200;
/** With a step in each frame: 1,500 points a second. */
const STEP = 25;
const FRAME = 1000 / 60;

/** For each swipe, the milliseconds for which the finger holds the list at its end. Without them the list flies on. */
type Holds = number[];

const THROWN = [0, 0, 0, 0, 0, 0];
const READ = [1000, 1000, 1000, 1000, 1000, 1000];
/** Each glance is of another length: the finger moves on before, while and after the rows in sight are filled. */
const SKIMMED = [200, 300, 400, 500, 600].flatMap((glance) => [0, 0, glance]);

async function swipe(page: Page, holds: Holds, [from, to]: [number, number]) {
  const { down, move, lift } = await fingerOn(page);
  const step = Math.sign(to - from) * STEP;
  for (const hold of holds) {
    // A finger does not wait for a busy page.
    const touches = [down(200, from)];
    for (let y = from + step; y !== to + step; y += step) {
      await pause(FRAME);
      touches.push(move(200, y));
    }
    await pause(hold);
    await Promise.all([...touches, lift()]);
  }
}

/** Notes, in the page, which list moves and the longest of the frames in which it has. */
const watchFrames = (page: Page) =>
  page.evaluateHandle(() => {
    const seen = { longest: 0, lastMove: 0, list: undefined as Element | undefined };
    let hasMoved = false;
    const note = ({ target }: Event) => {
      seen.list = target as Element;
      seen.lastMove = performance.now();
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

/** For each manner of moving the page's list, the longest frame in which it has moved, in milliseconds. */
export async function longestScrolledFrames(page: Page) {
  const seen = await watchFrames(page);
  const position = () =>
    seen.evaluate(({ list }) => ({
      top: list?.scrollTop ?? 0,
      end: list ? list.scrollHeight - list.clientHeight : Infinity,
    }));

  async function rest() {
    do await pause(1000);
    while (await seen.evaluate(({ lastMove }) => performance.now() - lastMove < 1000));
  }

  async function measure(holds: Holds, isBack = false) {
    const before = await position();
    await seen.evaluate((seen) => void (seen.longest = 0));
    await swipe(page, holds, isBack ? [HIGHEST, LOWEST] : [LOWEST, HIGHEST]);
    await rest();
    const { top, end } = await position();
    const moved = Math.abs(top - before.top);
    const room = isBack ? before.top : end - before.top;
    if (moved === 0 || moved < Math.min(room, holds.length * (LOWEST - HIGHEST)) / 2)
      throw new Error(`The list has moved by ${moved} points only: its frames tell nothing`);
    return seen.evaluate(({ longest }) => Math.round(longest));
  }

  async function jumpToTop() {
    await seen.evaluate(({ list }) => void (list!.scrollTop = 0));
    await rest();
  }

  const thrown = await measure(THROWN);
  await jumpToTop();
  const read = await measure(READ);
  await jumpToTop();
  const skimmed = await measure(SKIMMED);
  return { thrown, read, skimmed, 'thrown back': await measure(THROWN, true) };
}

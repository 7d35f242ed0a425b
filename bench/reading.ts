import type { Page } from '@playwright/test';

/** Milliseconds for which a reader looks at one window full. */
const WINDOW = 1300;
const LONGEST = 6000;
/** A frame lasts 17 ms, or 33 when it misses its turn. */
const LATE = 25;

/**
 * Moves the page's list as a reader does, and then back to its top. Gives how many frames there were, how many of them
 * had something in sight that waits for data, how many came late, and the length of the 95th of a hundred.
 */
export const read = (page: Page) =>
  page.evaluate(
    async ({ WINDOW, LONGEST, LATE }) => {
      const frame = () => new Promise<number>(requestAnimationFrame);
      const list = [...document.querySelectorAll('main *, [role=main] *')].find(
        (part) =>
          part.checkVisibility() &&
          part.scrollHeight > part.clientHeight + 100 &&
          getComputedStyle(part).overflowY === 'auto',
      );
      if (!list) throw new Error('There is no list to read');

      const lengths: number[] = [];
      let waiting = 0;
      const start = await frame();
      let last = start;
      while (last - start < LONGEST && list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
        list.scrollTop = ((last - start) / WINDOW) * list.clientHeight;
        const now = await frame();
        lengths.push(now - last);
        last = now;
        if (globalThis.isWaiting()) waiting++;
      }
      list.scrollTop = 0;
      lengths.sort((a, b) => a - b);
      return {
        frames: lengths.length,
        waiting,
        late: lengths.filter((length) => length > LATE).length,
        long: lengths[Math.floor(lengths.length * 0.95)]!,
      };
    },
    { WINDOW, LONGEST, LATE },
  );

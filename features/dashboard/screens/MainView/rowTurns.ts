/** In points for each millisecond: a list that is slower than this is being read. */
const CRAWL = 0.25;
/** A list rests when it has been no faster for so long. */
const CALM = 120;
/** Rows below the window follow one by one: the milliseconds for each point that they are away. */
const LATER = 0.4;

/** Tells where a row stands: how far its upper edge is below the window, and its lower edge above it. */
export type Locate = (tell: (place: { below: number; above: number }) => void) => void;

interface WaitingRow {
  locate: Locate;
  fill: () => void;
  timer?: ReturnType<typeof setTimeout>;
}

/**
 * Decides when the rows of a long list are filled. None is while the list flies: what passes asks for no data and
 * costs no frame. At rest those in sight come first, then those ahead. Those behind would push the others away as
 * they grow, so they wait until they are in sight again.
 */
export function createRowTurns() {
  const waiting = new Map<string, WaitingRow>();
  const filled = new Set<string>();
  let last = { offset: 0, time: 0 };
  let calming: ReturnType<typeof setTimeout> | undefined;

  function plan(row: WaitingRow, key: string) {
    row.locate(({ below, above }) => {
      clearTimeout(row.timer);
      if (calming || above > 0 || waiting.get(key) !== row) return;
      const fill = () => {
        filled.add(key);
        row.fill();
      };
      row.timer = setTimeout(fill, Math.max(below, 0) * LATER);
    });
  }

  function rest() {
    calming = undefined;
    waiting.forEach(plan);
  }

  return {
    /** Also a row that has left the list's window and comes back is as high as it was. */
    hasHadTurn: (key: string) => filled.has(key),

    /** Puts a row in line, until the function that it gives is called. */
    wait(key: string, row: WaitingRow) {
      waiting.set(key, row);
      if (!calming) plan(row, key);
      return () => {
        clearTimeout(row.timer);
        waiting.delete(key);
      };
    },

    onScroll(offset: number) {
      const time = Date.now();
      const isFlying = Math.abs(offset - last.offset) > CRAWL * Math.min(time - last.time, CALM);
      last = { offset, time };
      if (isFlying) waiting.forEach(({ timer }) => clearTimeout(timer));
      else if (calming) return;
      clearTimeout(calming);
      calming = setTimeout(rest, CALM);
    },
  };
}

export type RowTurns = ReturnType<typeof createRowTurns>;

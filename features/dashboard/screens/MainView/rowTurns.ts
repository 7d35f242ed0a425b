/** In points for each millisecond: a list that is slower than this is being read. */
const CRAWL = 0.25;
/** A list rests when it has been no faster for so long. */
const CALM = 120;
/** Rows out of sight are in no hurry: with so many milliseconds between their turns, few answers are under way at once. */
const UNHURRIED = 80;

/** Tells where a row stands: how far its upper edge is below the window, and its lower edge above it. */
export type Locate = (tell: (place: { below: number; above: number }) => void) => void;

interface WaitingRow {
  key: string;
  locate: Locate;
  onTurn: () => void;
}

/** What one row has to do with the others. */
export interface RowTurn {
  /** Puts the row in line, until the function that it gives is called: at the latest once its turn is drawn. */
  wait: (onTurn: () => void) => () => void;
  /** How high it was when it was last filled. */
  getHeight: () => number | undefined;
  keepHeight: (height: number) => void;
}

/**
 * Decides when the rows of a long list may do what takes time. None may while the list flies: what passes asks for no
 * data and costs no frame. At rest one row has its turn in each frame, first those in sight, then the nearest. A row
 * behind would push the others away as it grows, so it waits until it is in sight again, unless its height is known.
 */
export function createRowTurns(onRest: (offset: number) => void) {
  const waiting = new Set<WaitingRow>();
  /** The waiting rows that may have their turn where the list now rests, and how far from the window they are. */
  const distances = new Map<WaitingRow, number>();
  const heights = new Map<string, number>();
  let last = { offset: 0, time: 0 };
  let calming: ReturnType<typeof setTimeout> | undefined;
  let isTurnPlanned = false;
  let lastTurnTime = 0;

  function giveTurn() {
    isTurnPlanned = false;
    const [nearest, distance = 0] = [...distances].sort(([, a], [, b]) => a - b)[0] ?? [];
    if (!nearest) return;
    if (distance > 0 && Date.now() - lastTurnTime < UNHURRIED) return planTurn();
    lastTurnTime = Date.now();
    waiting.delete(nearest);
    distances.delete(nearest);
    nearest.onTurn();
  }

  function planTurn() {
    if (isTurnPlanned || distances.size === 0) return;
    isTurnPlanned = true;
    // The turn before it is painted first.
    requestAnimationFrame(() => setTimeout(giveTurn));
  }

  function locate(row: WaitingRow) {
    row.locate(({ below, above }) => {
      if (calming || !waiting.has(row) || (above > 0 && !heights.has(row.key))) return;
      distances.set(row, above > 0 ? above : below);
      planTurn();
    });
  }

  function rest() {
    calming = undefined;
    distances.clear();
    onRest(last.offset);
    waiting.forEach(locate);
  }

  function pause() {
    distances.clear();
    clearTimeout(calming);
    calming = setTimeout(rest, CALM);
  }

  function wait(row: WaitingRow) {
    waiting.add(row);
    if (!calming) locate(row);
    return () => {
      waiting.delete(row);
      distances.delete(row);
      planTurn();
    };
  }

  return {
    forRow: (key: string, locate: Locate): RowTurn => ({
      wait: (onTurn) => wait({ key, locate, onTurn }),
      getHeight: () => heights.get(key),
      keepHeight: (height) => heights.set(key, height),
    }),

    /** For a finger that comes down: the list is about to move, and tells of it only frames later. */
    pause,

    onScroll(offset: number) {
      const time = Date.now();
      const isFlying = Math.abs(offset - last.offset) > CRAWL * Math.min(time - last.time, CALM);
      last = { offset, time };
      if (isFlying) pause();
      else calming ??= setTimeout(rest, CALM);
    },
  };
}

export type RowTurns = ReturnType<typeof createRowTurns>;

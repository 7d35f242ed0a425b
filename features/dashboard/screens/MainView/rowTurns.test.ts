/*
 * Tests the order and timing of row turns with a simulated list, without drawing anything. Rows
 * are 400 high in a window of 800, and time moves only through the fake timers. Each test draws
 * rows, scrolls or pauses, and then compares the order in which they were filled.
 */
import { createRowTurns } from './rowTurns';

const FRAME = 16;
const WINDOW = 800;
const ROW = 400;

beforeEach(() => {
  jest.useFakeTimers();
  // A frame fires after 15 ms and the timeout that planTurn sets in it follows, so a turn fits
  // into the 16 ms of FRAME. The plus turns the timer into the number that requestAnimationFrame
  // returns.
  jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation((draw) => +setTimeout(draw, FRAME - 1));
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** A list with two rows in its window. */
function openList() {
  const onRest = jest.fn();
  const turns = createRowTurns(onRest);
  const filled: number[] = [];
  let offset = 0;
  // At offset 0, row 3 is 3 * 400 - 0 - 800 = 400 below the window. Row 1 gives -400, and a value
  // that is not above 0 means that the row is in sight.
  const turnOf = (row: number) =>
    turns.forRow(String(row), (tell) =>
      tell({ below: row * ROW - offset - WINDOW, above: offset - (row + 1) * ROW }),
    );
  return {
    turns,
    turnOf,
    filled,
    onRest,
    draw: (row: number) => {
      // Leaving the line inside the turn is what plans the next one; without it the rows behind
      // would go on waiting.
      const leave = turnOf(row).wait(() => {
        filled.push(row);
        leave();
      });
      return leave;
    },
    scroll: (to: number, duration: number) => {
      // The step is for 10 ms: from 100 to 1000 in 450 ms it is 20 points, or 2 for each
      // millisecond, well above CRAWL.
      const step = ((to - offset) * 10) / duration;
      for (let time = 0; time < duration; time += 10) {
        jest.advanceTimersByTime(10);
        turns.onScroll((offset += step));
      }
    },
  };
}

test('at rest the rows in sight are filled frame by frame, those ahead without a hurry', () => {
  const { draw, filled } = openList();
  // Drawn out of order, so that the result can come only from the distances: -800, -400, 400 and
  // 800 for rows 0, 1, 3 and 4.
  [4, 3, 1, 0].forEach(draw);
  jest.advanceTimersByTime(FRAME);
  expect(filled).toEqual([0]);
  jest.advanceTimersByTime(3 * FRAME);
  expect(filled).toEqual([0, 1]);
  jest.runAllTimers();
  expect(filled).toEqual([0, 1, 3, 4]);
});

test('what flies past is filled only when the customer comes back to it', () => {
  const { draw, scroll, filled, onRest } = openList();
  scroll(100, 50);
  [3, 4, 5, 6].forEach(draw);
  scroll(1000, 450);
  draw(7);
  scroll(2100, 500);
  expect(onRest).not.toHaveBeenCalled();
  expect(filled).toEqual([]);

  jest.runAllTimers();
  // At 2100, row 4 ends at 2000, which is 100 above the window, so it waits. Back at 1700 it is in
  // sight again and has its turn, while row 3 ends at 1600 and still waits.
  expect(filled).toEqual([5, 6, 7]);
  expect(onRest.mock.calls).toEqual([[2100]]);

  scroll(1700, 200);
  jest.runAllTimers();
  expect(filled).toEqual([5, 6, 7, 4]);
});

test('a row behind that keeps its height is filled too', () => {
  const { draw, scroll, filled, turnOf } = openList();
  // Heights are kept by key, so this one also counts for the row drawn later. Row 4 has none and
  // is left out, though it is nearer.
  turnOf(3).keepHeight(ROW);
  scroll(2100, 500);
  [3, 4, 5].forEach(draw);
  jest.runAllTimers();
  expect(filled).toEqual([5, 3]);
});

test('a finger that comes down stops the filling, which goes on if it only holds the list', () => {
  const { draw, filled, turns } = openList();
  [0, 1].forEach(draw);
  jest.advanceTimersByTime(FRAME);
  turns.pause();
  // Less than the 120 ms of CALM, so the list does not count as resting yet.
  jest.advanceTimersByTime(100);
  expect(filled).toEqual([0]);
  jest.runAllTimers();
  expect(filled).toEqual([0, 1]);
});

test('a list that is moved slowly and never stops is filled all the same', () => {
  const { draw, scroll, filled } = openList();
  scroll(100, 800);
  [3, 4, 5].forEach(draw);
  // 500 points in 4000 ms are 0.125 for each millisecond, half of CRAWL, so the timer for the rest
  // is not started over.
  scroll(600, 4000);
  expect(filled).toEqual([3, 4, 5]);
});

test('a row that is drawn no more loses its turn', () => {
  const { draw, filled } = openList();
  // Leaves the line at once, before the frame in which its turn would have come.
  draw(3)();
  draw(4);
  jest.runAllTimers();
  expect(filled).toEqual([4]);
});

import { createRowTurns } from './rowTurns';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const WINDOW = 800;
const ROW = 400;

/** A list with two rows in its window. */
function openList() {
  const turns = createRowTurns();
  const filled: number[] = [];
  let offset = 0;
  return {
    turns,
    filled,
    draw: (row: number) =>
      turns.wait(String(row), {
        locate: (tell) => tell({ below: row * ROW - offset - WINDOW, above: offset - (row + 1) * ROW }),
        fill: () => filled.includes(row) || filled.push(row),
      }),
    scroll: (to: number, duration: number) => {
      const step = ((to - offset) * 50) / duration;
      for (let time = 0; time < duration; time += 50) {
        jest.advanceTimersByTime(50);
        turns.onScroll((offset += step));
      }
    },
  };
}

test('at rest the rows in sight are filled at once, those ahead one by one', () => {
  const { draw, filled } = openList();
  [4, 3, 0, 1].forEach(draw);
  jest.advanceTimersByTime(0);
  expect(filled).toEqual([0, 1]);
  jest.advanceTimersByTime(200);
  expect(filled).toEqual([0, 1, 3]);
  jest.runAllTimers();
  expect(filled).toEqual([0, 1, 3, 4]);
});

test('what flies past is filled only when the customer comes back to it', () => {
  const { draw, scroll, filled, turns } = openList();
  [3, 4, 5, 6].forEach(draw);
  scroll(1000, 500);
  draw(7);
  scroll(2100, 500);
  expect(filled).toEqual([]);

  jest.runAllTimers();
  expect(filled).toEqual([5, 6, 7]);
  expect(['4', '5'].map(turns.hasHadTurn)).toEqual([false, true]);

  scroll(1700, 200);
  jest.runAllTimers();
  expect(filled).toEqual([5, 6, 7, 4]);
});

test('a list that is moved slowly and never stops is filled all the same', () => {
  const { draw, scroll, filled } = openList();
  draw(5);
  scroll(1250, 10_000);
  expect(filled).toEqual([5]);
});

test('a row that is drawn no more loses its turn', () => {
  const { draw, filled, turns } = openList();
  draw(3)();
  jest.runAllTimers();
  expect(filled).toEqual([]);
  expect(turns.hasHadTurn('3')).toBe(false);
});

/*
 * Checks the edge of the range: 400 of height plus 480 scrolled is 880, exactly 900 less the
 * distance of 20, while 479 falls one short.
 */
import { isCloseToBottom } from './useFab';

test.each([
  [479, false],
  [480, true],
  [500, true],
])('with 900 of content in 400 of height, %d from the top is the end: %p', (y, isEnd) => {
  const nativeEvent = {
    layoutMeasurement: { height: 400, width: 0 },
    contentOffset: { y, x: 0 },
    contentSize: { height: 900, width: 0 },
  };
  expect(isCloseToBottom({ nativeEvent } as Parameters<typeof isCloseToBottom>[0], 20)).toBe(isEnd);
});

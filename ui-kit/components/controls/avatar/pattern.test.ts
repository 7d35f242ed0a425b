/*
 * Pins the hash and the set cells of one known text, so that a change in the arithmetic cannot
 * quietly alter the pictures, and checks that the left half mirrors the right.
 */
import { CHOICES, generateHashValue, generatePattern, generatePatterns, placeCell } from './pattern';

// Cell 6 is set since 440920331 % 10 is 1, below 4; cell 21 has the same divisor and follows it.
test.each([
  [0, 440920331, [6, 8, 11, 12, 13, 14, 21, 23]],
  [1, 1657109690, [3, 4, 6, 8, 10, 11, 12, 13, 14, 18, 19, 21, 23]],
])('choice %i of a known text', (choice, hash, pattern) => {
  expect(generateHashValue('abc', choice)).toBe(hash);
  expect(generatePattern(hash)).toEqual(pattern);
});

test('every picture is the same on its left and its right', () => {
  const pictures = ['600100200', 'A/1/2024', 'ż😀'].flatMap(generatePatterns);
  expect(pictures).toHaveLength(3 * CHOICES.length);
  for (const picture of pictures) {
    const cells = picture.map(placeCell).map(({ row, column }) => `${row}:${column}`);
    const mirrored = picture.map(placeCell).map(({ row, column }) => `${row}:${4 - column}`);
    expect(mirrored.sort()).toEqual(cells.sort());
  }
});

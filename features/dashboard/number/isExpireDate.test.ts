/*
 * Checks both edges of the two-day window, an hour to each side: 47 hours ago is marked, 49 hours
 * ago is not.
 */
import { isExpireDate } from './isExpireDate';

test.each([
  [-49, false],
  [-47, true],
  [-1, true],
  [1, false],
])('a package that runs out in %d hours is marked: %p', (hours, isMarked) => {
  const closestExpiryDate = new Date(Date.now() + hours * 60 * 60 * 1000).toISOString();
  expect(isExpireDate({ closestExpiryDate })).toBe(isMarked);
});

// An unreadable date parses to NaN, which fails both comparisons.
test('what has no date is not marked', () => {
  expect([isExpireDate(), isExpireDate({}), isExpireDate({ closestExpiryDate: 'wkrótce' })]).toEqual([
    false,
    false,
    false,
  ]);
});

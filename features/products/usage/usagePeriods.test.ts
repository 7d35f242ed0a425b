/*
 * Checks the arithmetic behind the usage chart: the ticks of the scale, the labelled days and the
 * bars before a billing period.
 */
import { getTicks } from './getTicks';
import { countBeforeBillingPeriod, periods, PeriodsType } from './usagePeriods';

test.each([
  [0, ['0.0', '0.1']],
  [0.3, ['0.0', '0.1', '0.2', '0.3']],
  [4, ['0.0', '1.0', '2.0', '3.0', '4.0']],
  [123.45, ['0.0', '50.0', '100.0', '150.0']],
  [8000, ['0.0', '2000.0', '4000.0', '6000.0', '8000.0']],
])('the scale up to %p', (highest, ticks) => {
  // Rounding to text hides binary fractions, as 3 * 0.1 is not exactly 0.3.
  expect(getTicks(highest).map((tick) => tick.toFixed(1))).toEqual(ticks);
});

test.each([
  [31, [0, 7, 14, 21, 30]],
  [30, [0, 7, 14, 21, 29]],
  [2, [0, 1]],
  [1, [0]],
])('of %p days these have a label', (count, labelled) => {
  // For 31 bars the step is floor(29 / 4) = 7; for 2 it is 0, which leaves the first and the last.
  const { hasLabel } = periods[PeriodsType.DAYS_30];
  const positions = Array.from({ length: count }, (_, position) => position);
  expect(positions.filter((position) => hasLabel('1', position, count))).toEqual(labelled);
});

test.each([
  ['2026-03-12T00:00:00+01:00', 2],
  ['2026-03-12T13:30:00+01:00', 2],
  // Midnight in Poland is still the day before in Greenwich.
  ['2026-03-12T00:00:00Z', 3],
  ['2026-03-01', 0],
  ['2026-04-01', 4],
])('of a billing period from %p on, so many bars lie before', (start, count) => {
  // Each bar ends at midnight in Poland, an hour before midnight in Greenwich.
  const ends = ['03-10', '03-11', '03-12', '03-13'].map((day) => `2026-${day}T00:00:00+01:00`);
  const usages = ends.map((endDate) => ({ startDate: endDate, endDate, used: 1 }));
  expect(countBeforeBillingPeriod(usages, start)).toBe(count);
});

/*
 * Checks the texts for durations, amounts of data and daily totals, and the edges of the ranges,
 * by calling the functions directly without a screen.
 */
import { callDurationText, filterUsage, formatSummaryUsage, sumCallsDurationText } from './usageTexts';
import { dataTotalText } from './dataTotalText';

// 90 000 seconds are exactly 25 hours: hours do not turn into days, and empty minutes are left
// out.
test.each([
  [0, '0 sek.'],
  [60, '1 min. 0 sek.'],
  [125, '2 min. 5 sek.'],
  [3725, '1 godz. 2 min.'],
  [90_000, '25 godz.'],
])('calls of %d seconds take %s', (usage, text) => {
  // The spacing comes with the translated units, so it is evened out before comparing.
  expect(sumCallsDurationText([{ usage }]).trim().replace(/\s+/g, ' ')).toBe(text);
});

test('a call’s length has two digits everywhere', () => expect(callDurationText(3725)).toBe('(01:02:05)'));

test.each([
  [1.5, 'GB', '1,5 GB'],
  ['2.0', 'MB', '2 MB'],
  [0.004, 'GB', '0 GB'],
  [1023, 'B', '1023 B'],
  [undefined, 'MB', '0 MB'],
])('data of %s %s reads %s', (usage, unit, text) => {
  expect(formatSummaryUsage('data', { usages: [{ connectionType: 'data', usage, unit }] })).toBe(text);
});

// 1023 B are 0.999 KB, which makes 1.999 and rounds to "2,00 KB". Uses without a known unit are
// skipped, and if none remains there is no total.
test.each([
  [
    [
      { usage: 1023, unit: 'B' },
      { usage: 1, unit: 'KB' },
    ],
    '2,00 KB',
  ],
  [
    [
      { usage: 512, unit: 'KB' },
      { usage: 1.5, unit: 'MB' },
    ],
    '2,00 MB',
  ],
  [[{ usage: 700, unit: 'B' }, {}], '700 B'],
  [[{ usage: 65, unit: 's' }], undefined],
])('a day of %j comes to %s', (uses, text) => expect(dataTotalText(uses)).toBe(text));

test('a range ends at its first moment, and today at midnight', () => {
  const now = new Date(2026, 2, 31, 12);
  jest.useFakeTimers({ now });
  const before = (ms: number) => ({ date: new Date(now.getTime() - ms).toISOString() });
  const week = 7 * 24 * 3_600_000;
  const pages = [
    { history: [before(3_600_000), before(13 * 3_600_000)] },
    { history: [before(week - 1000), before(week)] },
  ];
  // Exactly a week ago is already outside, and thirteen hours before noon was yesterday.
  expect(filterUsage('7', pages, false).flat()).toHaveLength(3);
  expect(filterUsage('1', pages, false).flat()).toHaveLength(1);
  jest.useRealTimers();
});

/*
 * Checks the date formatters and calculators against a clock stopped at one moment. Each test runs
 * with Jest's fake timers set to `now`, so elapsed times and day counts come out the same on every
 * run. The tables cover Polish wording, dates that are not on the calendar, ranges and day
 * differences; the last two tests cover a change of the clocks and the helpers that do not fit a
 * table.
 */
import {
  calculateDaysPassed,
  formatDateRange,
  formatDateWithTime,
  formatDayFull,
  formatDayFullMonth,
  formatFullMonthYear,
  formatMonthShort,
  formatToFullTextDate,
  formatToMMDDUserFriendly,
  getDaysInMonth,
  getFormattedDate,
  getFormattedTimeElapsed,
  isInvalidDate,
  isTimestampBeforeNow,
} from './dates';

/**
 * The 123 milliseconds matter: the request format further down has to cut them off.
 */
const now = new Date('2024-03-05T14:07:09.123Z');
const hours = 3_600_000;

beforeEach(() => jest.useFakeTimers({ now }));
// The spy on getTimezoneOffset would otherwise stay on Date.prototype and shift the dates of the
// test after it.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

// With a day the month is in the genitive ('5 marca'), without one in the nominative. '2024-02-30'
// would roll over into March; the reader formats the first ten characters back, sees another day
// and treats the whole as invalid, also when a time follows. 'tomorrow' skips that check and fails
// in the library itself. Empty input gives undefined only from the formatters whose parameter is
// optional.
test.each([
  [formatToFullTextDate, '2024-03-05', 'Wtorek, 5 marca'],
  [formatDayFull, '2024-03-05', 'wtorek, 5 marca 2024'],
  [formatDayFullMonth, '2024-10-01', '1 października'],
  // A month without its day stands in the nominative.
  [formatFullMonthYear, '2024-10-01', 'październik 2024'],
  [formatMonthShort, '2024-10-01', 'Paź'],
  [formatDateWithTime, '2024-03-05T08:05:00', '5 marca, 08:05'],
  [formatDateWithTime, '', undefined],
  [formatToMMDDUserFriendly, 'tomorrow', 'Invalid date'],
  [formatToMMDDUserFriendly, '', undefined],
  [formatDayFullMonth, '2024-13-45', 'Invalid date'],
  [formatDayFullMonth, '2024-13-01T00:00:00Z', 'Invalid date'],
  [formatDayFullMonth, '2024-02-30', 'Invalid date'],
  [formatDayFullMonth, '2024-02-29', '29 lutego'],
  [getFormattedTimeElapsed, '2024-00-10', 'Invalid date'],
  [getFormattedTimeElapsed, 'tomorrow', 'Invalid date'],
  [getFormattedTimeElapsed, now.getTime() - 3 * hours, '3 godziny temu'],
])('%p writes %p as "%s"', (format, date, text) => expect(format(date)).toBe(text));

// The start drops its month when both month names are equal: 3 and 17 March share one 'mar', while
// 28 February keeps 'lut'.
test.each([
  ['2024-03-03', '2024-03-17', '3 - 17 mar 2024'],
  ['2024-02-28', '2024-03-05', '28 lut - 5 mar 2024'],
  ['2023-01-10', '2024-01-09', '10 - 9 sty 2024'],
])('the period from %s to %s', (start, end, text) => expect(formatDateRange(start, end)).toBe(text));

// Part days are cut towards zero: 36 hours back is 1.5 and counts as 1, 36 hours ahead is -1.5 and
// counts as -1. The middle row expects 0, and toBe would not take -0 for it.
test.each([
  [-36, 1],
  [12, 0],
  [36, -1],
])('a date %d hours from now lies %d days back', (distance, days) =>
  expect(calculateDaysPassed(now.getTime() + distance * hours)).toBe(days),
);

// The offset grows from 60 to 120 minutes 24 hours ago, so 47 real hours span 48 hours on the wall
// clock. Divided plainly, 47 / 24 would give 1; with the lost hour added back it is 2.
test('a day that the change of the clocks shortens counts in full', () => {
  const changed = now.getTime() - 24 * hours;
  // A plain function, not an arrow, because the mock needs the Date it is called on as `this`.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
    return this.getTime() < changed ? -60 : -120;
  });
  expect(calculateDaysPassed(now.getTime() - 47 * hours)).toBe(2);
});

test('the moment of a request, and what is no date', () => {
  expect(getFormattedDate()).toBe('2024-03-05T14:07:09-0000');
  // The text is cut to "YYYY-MM" before it is read. That is why '2023-02-31' below still answers
  // for February, 28, and does not roll over into March.
  expect(getDaysInMonth('2024-02-10T00:00:00Z')).toBe(29);
  expect(getDaysInMonth('2023-02-31')).toBe(28);
  // An invalid date compares as false, so it is never reported as past.
  expect(isTimestampBeforeNow('tomorrow')).toBe(false);
  // isInvalidDate judges a text that is already formatted: it knows empty values and the exact
  // words 'Invalid date', and does not parse anything.
  expect(['', undefined, 'Invalid date', '5 marca'].map(isInvalidDate)).toEqual([true, true, true, false]);
});

import dayjs from 'dayjs';
import polish from 'dayjs/locale/pl';
import relativeTime from 'dayjs/plugin/relativeTime';

import { capitalize } from './texts';

/** A text without an offset is local time. `undefined` is not allowed: the library would read it as now. */
export type DateInput = string | number | Date;

const INVALID_DATE = 'Invalid date';

dayjs.extend(relativeTime);
dayjs.locale(Object.assign({}, polish, { invalidDate: INVALID_DATE }));

/** The library would read the 45th day of a 13th month as one in February. */
function isOnCalendar(date: DateInput) {
  const day = typeof date === 'string' && /^\d{4}-\d\d-\d\d/.exec(date)?.[0];
  return !day || dayjs(day).format('YYYY-MM-DD') === day;
}

const read = (date: DateInput) => dayjs(isOnCalendar(date) ? date : NaN);

const format = (pattern: string) => (date: DateInput) => read(date).format(pattern);

export const formatDayFullMonthYear = format('D MMMM YYYY');
export const formatFullMonthYear = format('MMMM YYYY');
export const formatShortMonthYear = format('MMM YYYY');
export const formatDayShortMonth = format('D MMM');
export const formatDayFullMonth = format('D MMMM');
export const formatTwoDigitDayMonth = format('DD MMMM');
export const formatHourMinutes = format('HH:mm');
export const formatTwelveHours = format('h:mm A');
export const formatMonth = format('MMMM');
export const formatDayFull = format('dddd, D MMMM YYYY');

export const formatWeekday = (date: DateInput) => capitalize(format('dddd')(date));
export const formatWeekdayShort = (date: DateInput) => capitalize(format('ddd')(date));
export const formatMonthShort = (date: DateInput) => capitalize(format('MMM')(date));
export const formatToFullTextDate = (date: DateInput) =>
  capitalize(format('dddd, D MMMM')(date).toLowerCase());

export const formatToMMDDUserFriendly = (date?: DateInput) => (date ? formatDayFullMonth(date) : undefined);
export const formatDateWithTime = (date?: DateInput) => (date ? format('D MMMM, HH:mm')(date) : undefined);

export function formatDateRange(start: DateInput, end: DateInput) {
  const sameMonth = format('MMM')(start) === format('MMM')(end);
  return `${format(sameMonth ? 'D' : 'D MMM')(start)} - ${format('D MMM YYYY')(end)}`;
}

export function getFormattedTimeElapsed(date: DateInput) {
  const then = read(date);
  return then.isValid() ? then.fromNow() : INVALID_DATE;
}

/** The current time as requests carry it. */
export const getFormattedDate = () => `${new Date().toISOString().split('.')[0]}-0000`;

/** Takes "YYYY-MM" or a longer date. */
export const getDaysInMonth = (month: string) => dayjs(month.slice(0, 7)).daysInMonth();

export const isInvalidDate = (text?: string | number | null) => !text || text === INVALID_DATE;
export const isToday = (date: DateInput) => read(date).isSame(dayjs(), 'day');
export const isCurrentYear = (date: DateInput) => read(date).isSame(dayjs(), 'year');
export const isTimestampBeforeNow = (date: DateInput) => read(date).isBefore(dayjs());

/** Whether a moment is over. A date without a time lasts to the end of its day. */
export const hasPassed = (date: string) =>
  read(date).isBefore(dayjs(), date.includes('T') ? undefined : 'day');

/** Whole days since the date, negative for one ahead. A change of the clocks in between does not count. */
export const calculateDaysPassed = (date: DateInput) => dayjs().diff(read(date), 'day');

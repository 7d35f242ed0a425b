/*
 * Turns a shop's three hour fields into a list of labelled days, starting today.
 */
import { formatTwoDigitDayMonth, formatWeekday } from '@/core/format';

import type { SalesPoint } from './api';

/**
 * Weekday numbers as `Date.getDay` returns them, from 0 to 6.
 */
const SUNDAY = 0;
const SATURDAY = 6;

function hoursOn(weekday: number, point: SalesPoint) {
  if (weekday === SUNDAY) return point.sundayHours;
  return weekday === SATURDAY ? point.saturdayHours : point.mondayToFridayHours;
}

/** Today and the seven days after it. */
export const getOpeningHours = (point: SalesPoint, texts: { today: string; closed: string }) =>
  Array.from({ length: 8 }, (_, ahead) => {
    const date = new Date();
    // `setDate` rolls over the end of a month: 30 May plus 3 becomes 2 June.
    date.setDate(date.getDate() + ahead);
    return {
      day: `${ahead === 0 ? texts.today : formatWeekday(date)}, ${formatTwoDigitDayMonth(date)}`,
      hours: hoursOn(date.getDay(), point) || texts.closed,
    };
  });

export const day = 86_400_000;

/** The same day of another month; beyond that month's end, its last day. */
export function addMonths(moment: string, months: number) {
  const date = new Date(moment);
  const dayOfMonth = date.getUTCDate();
  date.setUTCDate(1);
  date.setUTCMonth(date.getUTCMonth() + months + 1, 0);
  if (dayOfMonth < date.getUTCDate()) date.setUTCDate(dayOfMonth);
  return date.toISOString();
}

export const addDays = (moment: string, days: number) =>
  new Date(Date.parse(moment) + days * day).toISOString();

/** The moment so many days from now, moved by whole months. */
export const fromNow = (days: number, months = 0) =>
  addMonths(new Date(Date.now() + days * day).toISOString(), months);

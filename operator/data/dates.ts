const day = 86_400_000;

/** The moment so many days from now, moved by whole months; beyond a month's end, its last day. */
export function fromNow(days: number, months = 0) {
  const date = new Date(Date.now() + days * day);
  const dayOfMonth = date.getUTCDate();
  date.setUTCDate(1);
  date.setUTCMonth(date.getUTCMonth() + months + 1, 0);
  if (dayOfMonth < date.getUTCDate()) date.setUTCDate(dayOfMonth);
  return date.toISOString();
}

import dayjs from 'dayjs';

/** Puts what happened in the same month or on the same day together; both keep the order in which they come. */
export function groupByDate<Entry>(
  entries: readonly Entry[],
  getDate: (entry: Entry) => string,
  unit: 'YYYY-MM' | 'YYYY-MM-DD',
) {
  const groups = new Map<string, Entry[]>();
  for (const entry of entries) {
    const key = dayjs(getDate(entry)).format(unit);
    const group = groups.get(key);
    if (group) group.push(entry);
    else groups.set(key, [entry]);
  }
  return [...groups.values()];
}

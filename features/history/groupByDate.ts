import dayjs from 'dayjs';

/** Puts together what happened in the same month or on the same day, or nobody knows when, in the order of coming. */
export function groupByDate<Entry>(
  entries: readonly Entry[],
  getDate: (entry: Entry) => string | undefined,
  unit: 'YYYY-MM' | 'YYYY-MM-DD',
) {
  const groups = new Map<string, Entry[]>();
  for (const entry of entries) {
    const date = getDate(entry);
    const key = date ? dayjs(date).format(unit) : '';
    const group = groups.get(key);
    if (group) group.push(entry);
    else groups.set(key, [entry]);
  }
  return [...groups.values()];
}

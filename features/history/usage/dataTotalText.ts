import type { UsageHistoryEntry } from './api';

const units = ['B', 'KB', 'MB', 'GB', 'TB'];

/** All data of a day in the largest unit that the day has; nothing for calls and messages. */
export function dataTotalText(uses: readonly Pick<UsageHistoryEntry, 'usage' | 'unit'>[]) {
  const parts = uses
    .map(({ usage, unit = '' }) => ({ usage: Number(usage) || 0, power: units.indexOf(unit) }))
    .filter(({ power }) => power >= 0);
  if (parts.length === 0) return undefined;
  const largest = Math.max(...parts.map(({ power }) => power));
  const total = parts.reduce((sum, { usage, power }) => sum + usage * 1024 ** (power - largest), 0);
  const decimals = largest === 0 ? 0 : 2;
  const text = total.toLocaleString('pl-PL', {
    minimumFractionDigits: decimals,
    maximumFractionDigits: decimals,
  });
  return `${text} ${units[largest]}`;
}

/*
 * Turns the operator's answers into what the history screens show. Single uses go from their pages
 * through the filter into groups by day; sums are looked up by kind and then formatted. Ranges
 * start at the same `startOfRange` that the queries send, so list, heading and request agree.
 */
import dayjs from 'dayjs';

import { capitalize, formatCurrency, formatDayFullMonth, isToday } from '@/core/format';
import { t } from '@/core/i18n';
import type { UsageConnectionType, UsageHistoryDaysRange } from '@/core/store';

import { groupByDate } from '../groupByDate';
import type { AccumulatedUsages, UsageHistoryEntry, UsageHistoryPage } from './api';
import { startOfRange } from './startOfRange';

export const usageHistoryStartDate = (days: UsageHistoryDaysRange) => formatDayFullMonth(startOfRange(days));

export const daysText = (days: UsageHistoryDaysRange) =>
  days === '1'
    ? capitalize(t('UsageHistoryView:Today'))
    : `${t('UsageHistoryView:Last')} ${days} ${t('UsageHistoryView:Days')}`;

/**
 * On 31 March a range of 7 gives 24 March up to today, while today alone needs no dash.
 */
export const dateRangeText = (days: UsageHistoryDaysRange) =>
  days === '1' ? daysText(days) : `${usageHistoryStartDate(days)} - ${t('UsageHistoryView:Today')}`;

/** What happens at midnight belongs to the new day. */
export const isInRange = (days: UsageHistoryDaysRange, date: string) =>
  days === '1' ? isToday(date) : dayjs(date).isAfter(startOfRange(days));

/** What was used in the range, day by day. */
export function filterUsage(
  days: UsageHistoryDaysRange,
  pages: readonly UsageHistoryPage[],
  onlyPaid: boolean,
) {
  // A use without a date cannot be placed, so it stays in whatever range is chosen. Amounts may be
  // text, hence the conversion before comparing.
  const shown = pages
    .flatMap(({ history = [] }) => history)
    .filter(({ date, amount = 0 }) => (!date || isInRange(days, date)) && (!onlyPaid || Number(amount) > 0));
  // Grouping comes last, so a day whose uses were all filtered out gets no heading.
  return groupByDate(shown, ({ date }) => date, 'YYYY-MM-DD');
}

/** Seconds only matter in what is shorter than an hour. */
export function sumCallsDurationText(calls: readonly Pick<UsageHistoryEntry, 'usage'>[]) {
  // One unreadable length would turn the whole sum into NaN, so it counts as 0.
  const total = calls.reduce((sum, { usage }) => sum + (Number(usage) || 0), 0);
  const hours = Math.floor(total / 3600);
  const minutes = Math.floor((total % 3600) / 60);
  // 3725 gives 1 hour and 2 minutes. Below an hour the seconds stay even at 0, so that no calls at
  // all still give a text.
  return [
    hours > 0 && `${hours}${t('UsageHistoryView:Unit.Hour')}`,
    minutes > 0 && `${minutes}${t('UsageHistoryView:Unit.Minute')}`,
    hours === 0 && `${total % 60}${t('UsageHistoryView:Unit.Second')}`,
  ]
    .filter(Boolean)
    .join('');
}

type AccumulatedUsage = NonNullable<AccumulatedUsages['usages']>[number];

const formatData = ({ usage, unit = '' }: AccumulatedUsage) => {
  // Rounding first and converting back drops trailing zeros: "2.0" becomes "2.00" and then 2.
  // Bytes are kept whole.
  const shortened = Number((Number(usage) || 0).toFixed(unit === 'B' ? 0 : 2));
  return `${String(shortened).replace('.', ',')} ${unit}`;
};

const formatters: Record<UsageConnectionType, (usage: AccumulatedUsage) => string> = {
  data: formatData,
  voice: (usage) => sumCallsDurationText([usage]),
  sms_mms: ({ usage = 0 }) => `${usage} ${t('UsageHistoryView:Unit')}`,
};

/**
 * Gives nothing before the answer has come or when it lacks the kind; of two entries of a kind the
 * first counts.
 */
const find = (kind: UsageConnectionType, answer?: AccumulatedUsages) =>
  answer?.usages?.find(({ connectionType }) => connectionType === kind);

export function formatSummaryUsage(kind: UsageConnectionType, answer?: AccumulatedUsages) {
  const usage = find(kind, answer);
  return usage && formatters[kind](usage);
}

/**
 * Without an entry the text is empty, not a fee of zero.
 */
export function formatSummaryPayments(kind: UsageConnectionType, answer?: AccumulatedUsages) {
  const usage = find(kind, answer);
  return usage ? formatCurrency(usage.amount) : '';
}

const twoDigits = (part: number) => String(Math.floor(part)).padStart(2, '0');

/**
 * 3725 is split into 1.03 hours, 2.08 minutes and 5 seconds; `twoDigits` cuts the fractions, which
 * leaves "(01:02:05)".
 */
export const callDurationText = (seconds: number) =>
  `(${[seconds / 3600, (seconds % 3600) / 60, seconds % 60].map(twoDigits).join(':')})`;

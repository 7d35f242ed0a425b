import dayjs, { type Dayjs } from 'dayjs';

import type { PackageUsagePeriods } from '@/core/api';
import {
  formatDayShortMonth,
  formatHourMinutes,
  formatWeekday,
  formatWeekdayShort,
  type DateInput,
} from '@/core/format';

/** How far back the chart looks. The values are those of the API. */
export const PeriodsType = { DAY: '24', WEEK: '7', DAYS_30: '30' } as const;
export type PeriodsType = (typeof PeriodsType)[keyof typeof PeriodsType];

type AnyUsage = NonNullable<PackageUsagePeriods['usages']>[number];
export type Usage = AnyUsage & Required<Pick<AnyUsage, 'startDate' | 'endDate'>>;

/** What was used at an unknown time has no place in the chart. */
export const hasTime = (usage: AnyUsage): usage is Usage => Boolean(usage.startDate && usage.endDate);

interface Period {
  getStart: (now: Dayjs) => Dayjs;
  /** What stands under a bar. */
  getLabel: (usage: Usage) => string;
  /** The same place in words. */
  describe: (date: DateInput) => string;
  /** Which bars have a label: more would not fit. */
  hasLabel: (label: string, position: number, count: number) => boolean;
}

export const periods: Record<PeriodsType, Period> = {
  [PeriodsType.DAY]: {
    getStart: (now) => now.subtract(24, 'hour'),
    getLabel: ({ startDate }) => String(dayjs(startDate).hour()),
    describe: formatHourMinutes,
    hasLabel: (label) => Number(label) % 6 === 0,
  },
  [PeriodsType.WEEK]: {
    getStart: (now) => now.subtract(7, 'day').startOf('day'),
    getLabel: ({ startDate }) => formatWeekdayShort(startDate),
    describe: formatWeekday,
    hasLabel: () => true,
  },
  [PeriodsType.DAYS_30]: {
    getStart: (now) => now.subtract(30, 'day').startOf('day'),
    getLabel: ({ endDate }) => String(dayjs(endDate).date()),
    describe: formatDayShortMonth,
    hasLabel: (_label, position, count) => {
      const step = Math.floor((count - 2) / 4);
      return [0, step, 2 * step, 3 * step, count - 1].includes(position);
    },
  },
};

/** Midnight where the date was written, not where the phone is. */
function getStartOfWrittenDay(date: string) {
  const [offset = ''] = /(Z|[+-]\d\d:?\d\d)$/.exec(date.slice(10)) ?? [];
  return dayjs(`${date.slice(0, 10)}T00:00:00${offset}`);
}

/** How many of the bars lie before the current billing period. */
export function countBeforeBillingPeriod(usages: readonly Usage[], billingPeriodStart: string) {
  const start = getStartOfWrittenDay(billingPeriodStart);
  const first = usages.findIndex(({ endDate }) => !dayjs(endDate).isBefore(start));
  return first === -1 ? usages.length : first;
}

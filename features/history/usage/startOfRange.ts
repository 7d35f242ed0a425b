import dayjs from 'dayjs';

import type { UsageHistoryDaysRange } from '@/core/store';

/** Today counts from midnight, longer ranges from this hour of their first day. */
export const startOfRange = (days: UsageHistoryDaysRange) =>
  (days === '1' ? dayjs().startOf('day') : dayjs().subtract(Number(days), 'day')).toDate();

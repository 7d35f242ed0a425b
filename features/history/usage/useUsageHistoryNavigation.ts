import { UsageHistoryDaysRangeValues, type UsageConnectionType } from '@/core/store';
import { useBusinessAccessDeniedAlert } from '@/shell/alerts';
import { useRequireSsoLogin } from '@/shell/session';
import { useAppNavigation } from '@/shell/navigation';

import { asksForPassword } from './useAccessCheck';
import { useUsageHistorySummary } from './useUsageHistorySummary';

/** The chart's day has 24 hours, the history's is today; longer periods are counted in days by both. */
const getRange = (period: string) =>
  period === '24' ? '1' : UsageHistoryDaysRangeValues.find((days) => days !== '1' && days === period);

/** The way from a chart of usage to the history behind it. */
export function useUsageHistoryNavigation() {
  const navigation = useAppNavigation();
  const { requireSSoLogin } = useRequireSsoLogin();
  const showBusinessAccessDeniedAlert = useBusinessAccessDeniedAlert();
  const { navigateUsageDetails, error } = useUsageHistorySummary();

  return {
    onUsageHistoryPress: (kind: UsageConnectionType, period: string) => {
      if (asksForPassword(error)) showBusinessAccessDeniedAlert(() => navigation.goBack());
      else requireSSoLogin(navigateUsageDetails)(kind, getRange(period));
    },
  };
}

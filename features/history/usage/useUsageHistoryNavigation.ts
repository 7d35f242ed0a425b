import { readApiError } from '@/core/api';
import { UsageHistoryDaysRangeValues, type UsageConnectionType } from '@/core/store';
import { useBusinessAccessDeniedAlert } from '@/shell/alerts';
import { useRequireSsoLogin } from '@/shell/session';
import { useAppNavigation } from '@/shell/navigation';

import { useUsageHistorySummary } from './useUsageHistorySummary';

const EXPECTATION_FAILED = 417;

/** The chart's day has 24 hours, the history's is today; longer periods are counted in days by both. */
const getRange = (period: string) =>
  period === '24' ? '1' : UsageHistoryDaysRangeValues.find((days) => days !== '1' && days === period);

/** The way from a chart of usage to the history behind it. */
export function useUsageHistoryNavigation() {
  const navigation = useAppNavigation();
  const { requireSSoLogin } = useRequireSsoLogin();
  const showBusinessAccessDeniedAlert = useBusinessAccessDeniedAlert();
  const { navigateUsageDetails, error, isLoading } = useUsageHistorySummary();
  const { status, type } = readApiError(error);
  const needsEPassword = !isLoading && (status === EXPECTATION_FAILED || type === 'invalid_password_type');

  return {
    onUsageHistoryPress: (kind: UsageConnectionType, period: string) => {
      if (needsEPassword) showBusinessAccessDeniedAlert(() => navigation.goBack());
      else requireSSoLogin(navigateUsageDetails)(kind, getRange(period));
    },
  };
}

/*
 * Turns the state of the payment history into one of four views: a skeleton, a problem with a
 * retry, a note that there is nothing, or a table for each month.
 */
import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { LoadProblem, SkeletonTable } from '@/ui-kit';

import { usePaymentHistory } from './usePaymentHistory';
import { NothingYet } from '../NothingYet';
import { PaymentHistoryTable } from './PaymentHistoryTable';

/** What was paid, month by month. Only a number has refills: an instalment agreement has none. */
export function PaymentsTab() {
  const { t } = useTranslation('PaymentHistoryView');
  const { selectedMsisdn } = useChangeContext();
  const { groupedData, isLoading, hasFailed, refetch } = usePaymentHistory();
  // Loading and failure come before the check for length: the list is empty in both cases too, and
  // would be reported as no payments.
  if (isLoading) return <SkeletonTable marginTop={32} />;
  if (hasFailed) return <LoadProblem onRetry={refetch} />;
  if (groupedData.length === 0) return <NothingYet>{t('Empty')}</NothingYet>;
  // Months come newest first, so position 0 puts the refills button on the latest month only.
  return groupedData.map((items, position) => (
    <PaymentHistoryTable
      key={position}
      items={items}
      showNavigationButton={position === 0 && Boolean(selectedMsisdn)}
    />
  ));
}

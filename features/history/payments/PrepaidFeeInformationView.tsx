/*
 * Lists the inactivity fees month by month, through the same hook as the payments but narrowed to
 * one type of charge. Skeleton, problem and tables are drawn independently of each other.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { LoadProblem, ScrollContainer, SkeletonTable } from '@/ui-kit';

import { FeeTable } from './FeeTable';
import { usePaymentHistory } from './usePaymentHistory';

/** What the selected number was charged for not being used. */
export function PrepaidFeeInformationView() {
  const { t } = useTranslation('PrepaidFeeInformationView');
  // The argument goes into the query as its charge type. Before any data has come the groups are
  // an empty list, so no table is drawn.
  const { groupedData, isLoading, hasFailed, refetch } = usePaymentHistory('inactivity_fee');
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={32}>{t('Title')}</AccessibilityTitle>
      {isLoading && <SkeletonTable />}
      {hasFailed && <LoadProblem onRetry={refetch} />}
      {groupedData.map((items, position) => (
        <FeeTable key={position} items={items} />
      ))}
    </ScrollContainer>
  );
}

/*
 * Shows the refills of the selected number, a table for each month, below the tile of that number.
 * While loading it shows two skeletons; after that content() chooses between a problem with a
 * retry, a note that there are none, and the tables.
 */
import { useTranslation } from '@/core/i18n';
import { useTitleAnnouncement } from '@/shell/accessibility';
import { SelectedContextTile } from '@/shell/context';
import { LoadProblem, ScrollContainer, SkeletonTable } from '@/ui-kit';

import { NothingYet } from '../NothingYet';
import { RefillsHistoryTable } from './RefillsHistoryTable';
import { useRefillsHistory } from './useRefillsHistory';

/** How the selected number was topped up. */
export function RefillsHistoryView() {
  // No namespace is given here, so each key names its own before the colon.
  const { t } = useTranslation();
  const { refillHistory, isLoading, hasFailed, refetch } = useRefillsHistory();
  useTitleAnnouncement(t('ViewTitles:RefillsHistory'));

  // Called only once loading is over. Failure is checked first, because the list is then empty as
  // well and would read as no refills.
  const content = () => {
    if (hasFailed) return <LoadProblem onRetry={refetch} />;
    if (refillHistory.length === 0) return <NothingYet>{t('TopUpHistoryView:NoTopUps')}</NothingYet>;
    return refillHistory.map((items, position) => <RefillsHistoryTable key={position} items={items} />);
  };
  return (
    <ScrollContainer>
      <SelectedContextTile marginBottom={24} />
      {isLoading ? (
        <>
          <SkeletonTable marginTop={32} marginBottom={32} />
          <SkeletonTable marginTop={32} />
        </>
      ) : (
        content()
      )}
    </ScrollContainer>
  );
}

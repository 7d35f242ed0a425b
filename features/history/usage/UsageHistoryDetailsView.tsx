/*
 * Lists one kind of usage of the selected number, day by day, and loads more as the user scrolls.
 * The history hook gets the kind, fixed when the screen opens, and the filter from the heading's
 * switch. An effect asks for further pages until the list is long enough or cannot go on. A number
 * without counted usage gets a tile in place of the list.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { selectUsageHistoryConnectionType, useAppSelector } from '@/core/store';
import { SelectedContextTile } from '@/shell/context';
import { LoadProblem, ScrollContainer, SkeletonTable } from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

import { NothingYet } from '../NothingYet';
import { InactiveUsageTile } from './InactiveUsageTile';
import { UsageDetailsTable } from './UsageDetailsTable';
import { UsageHistoryHeading } from './UsageHistoryHeading';
import { useUsageHistory } from './useUsageHistory';
import { useUsageHistorySummary } from './useUsageHistorySummary';
import type { UsageHistoryEntry } from './api';

/** Fewer may not fill the screen, and then nobody can scroll to the end to ask for more. */
const ENOUGH = 15;

/**
 * The first entry's date identifies the day, so the key stays the same when pages are added below.
 */
const keyOf = ([first]: readonly UsageHistoryEntry[]) => first?.date ?? '';

/** Each call, message or connection of the selected number, day by day. */
export function UsageHistoryDetailsView() {
  const { t } = useTranslation('UsageHistoryView');
  const [onlyPaid, setOnlyPaid] = useState(false);
  // A link can open another kind above this screen.
  const [kind] = useState(useAppSelector(selectUsageHistoryConnectionType));
  const history = useUsageHistory(kind, onlyPaid);
  const { usage, fetchNextPage } = history;
  const { showInactiveUsageTile } = useUsageHistorySummary();

  // Entries are counted across all days: 2 days of 5 make 10, fewer than 15, so another page is
  // needed.
  const needsMore = history.canGoOn && usage.flat().length < ENOUGH;
  // Gives the effect the latest fetchNextPage without making it a dependency, so a new function
  // alone does not start another request.
  const fillUp = useEffectEvent(fetchNextPage);
  useEffect(() => {
    if (needsMore) fillUp();
  }, [needsMore]);

  // Stands after the hooks, as they must run in the same order on every render.
  if (showInactiveUsageTile) {
    return (
      <ScrollContainer>
        <SelectedContextTile />
        <InactiveUsageTile />
      </ScrollContainer>
    );
  }

  /** What stands below the days that have come. */
  const rest = () => {
    // Failure goes first, so the retry is not hidden behind a skeleton when the list is short.
    if (history.hasFailed) return <LoadProblem onRetry={history.retry} />;
    // needsMore is already true in the render before the effect starts the request. Without it the
    // note that nothing was used could appear for a moment.
    if (history.isComing || needsMore) return <SkeletonTable />;
    return usage.length === 0 && <NothingYet>{t(onlyPaid ? 'NothingPaid' : 'NothingUsed')}</NothingYet>;
  };

  return (
    <ScrollContainer noScroll>
      <LongList
        data={usage}
        keyExtractor={keyOf}
        renderItem={({ item }) => <UsageDetailsTable items={item} kind={kind} />}
        ListHeaderComponent={<UsageHistoryHeading kind={kind} onlyPaid={onlyPaid} onSwitch={setOnlyPaid} />}
        ListFooterComponent={<>{rest()}</>}
        initialNumToRender={3}
        onEndReached={fetchNextPage}
        onEndReachedThreshold={0.5}
      />
    </ScrollContainer>
  );
}

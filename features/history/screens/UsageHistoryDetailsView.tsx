/*
 * Lists the usage of the selected number day by day and loads further pages as the user scrolls.
 * The switch in the heading changes the filter given to the history hook, which returns the days
 * and the state of loading. As long as too few entries have come, an effect asks for the next page
 * by itself.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import type { UsageHistoryEntry } from '@/core/api';
import { LoadProblem, LongList, ScrollContainer, SkeletonTable } from '@/ui-kit';

import { UsageDetailsTable } from '../components/UsageDetailsTable';
import { UsageHistoryHeading } from '../components/UsageHistoryHeading';
import { useUsageHistory } from '../usage/useUsageHistory';

/** Fewer may not fill the screen, and then nobody can scroll to the end to ask for more. */
const ENOUGH = 15;

/**
 * A day is keyed by the date of its first entry, so the key holds while later days are added.
 */
const keyOf = ([first]: readonly UsageHistoryEntry[]) => first?.date ?? '';

/** Each call, message or connection of the selected number, day by day. */
export function UsageHistoryDetailsView() {
  const [onlyPaid, setOnlyPaid] = useState(false);
  const history = useUsageHistory(onlyPaid);
  const { usage, selectedConnectionType, isLoading, hasFailed, fetchNextPage } = history;

  // Counts entries, not days: 3 days of 4 entries make 12, which is still short of 15.
  const isShort = usage.flat().length < ENOUGH;
  // Turns false while a page is loading and true again if the list is still short, which is what
  // starts the effect anew. A failed page stops it, so it does not repeat the request endlessly.
  const needsMore = isShort && history.hasMore && !history.isFetching && !history.hasPageFailed;
  const fillUp = useEffectEvent(fetchNextPage);
  useEffect(() => {
    if (needsMore) fillUp();
  }, [needsMore]);

  return (
    <ScrollContainer noScroll>
      <LongList
        data={usage}
        keyExtractor={keyOf}
        renderItem={({ item }) => <UsageDetailsTable items={item} kind={selectedConnectionType} />}
        ListHeaderComponent={<UsageHistoryHeading onlyPaid={onlyPaid} onSwitch={setOnlyPaid} />}
        ListEmptyComponent={
          hasFailed ? (
            <LoadProblem onRetry={history.refetch} />
          ) : isLoading || needsMore || history.isFetching ? (
            <SkeletonTable marginTop={32} />
          ) : null
        }
        initialNumToRender={3}
        onEndReached={fetchNextPage}
        onEndReachedThreshold={0.5}
      />
    </ScrollContainer>
  );
}

/*
 * Frames a list of one kind of data: heading, skeleton, failure with retry, and one item for each
 * authorized account. It waits for two sources, the accounts and the caller's query, and needs
 * both before it calls children. It also reports the visit and hands the query's key to the
 * refetch hook of the inbox.
 */
import { useIsFocused } from '@react-navigation/native';
import type { QueryKey } from '@tanstack/react-query';
import { useEffect, useEffectEvent, type ReactElement } from 'react';

import { useAccounts } from '@/core/accounts';
import { type ClientAccount } from '@/core/api';
import { type EventType, useEventPublisher } from '@/core/events';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useRefetchWhenNotificationsDisabled } from '@/shell/inbox';
import { LoadFailed } from '@/shell/screens';
import { ScrollContainer, SkeletonTileWithIcon, Typography } from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

interface PersonalDataListProps {
  title: string;
  description: string;
  /**
   * Just what the list needs of a query. The data is checked for presence alone, so its type does
   * not matter.
   */
  query: { isLoading: boolean; data?: unknown; refetch: () => unknown };
  queryKey: QueryKey;
  /** Reported once for each visit. */
  event: EventType;
  /**
   * Draws one account; finding its entry in the query's data is left to the caller.
   */
  children: (account: ClientAccount) => ReactElement;
}

const keyOf = ({ billAccountCode }: ClientAccount) => billAccountCode;

/** One kind of data, account by account. */
export function PersonalDataList({ query, queryKey, event, children, ...texts }: PersonalDataListProps) {
  const { authorizedAccounts, isLoading, data: accounts, forceReload } = useAccounts();
  const { publishEventWitchBillAccountCodes } = useEventPublisher();
  const isFocused = useIsFocused();
  // An effect event sees the latest accounts without being a dependency, so accounts that arrive
  // or change later do not cause a second report.
  const report = useEffectEvent(() =>
    publishEventWitchBillAccountCodes(event, authorizedAccounts.map(keyOf)),
  );
  // Coming back to the screen gives it the focus again and counts as another visit.
  useEffect(() => {
    if (isFocused) report();
  }, [isFocused]);
  useRefetchWhenNotificationsDisabled(queryKey);

  const isWaiting = isLoading || query.isLoading;
  // Loads again what is missing. If the accounts are there and the query failed, the query alone
  // is repeated.
  const loadAgain = () => {
    if (!accounts) void forceReload();
    if (!query.data) void query.refetch();
  };
  // Missing data counts as failure only after both have stopped loading. Data still held after a
  // failed refetch keeps the list on screen.
  if (!isWaiting && !(accounts && query.data)) return <LoadFailed onRetry={loadAgain} />;
  // While waiting, the list is given no items, so its empty component shows the skeleton under the
  // heading. Once loaded, a customer without accounts sees the heading alone.
  return (
    <ScrollContainer noScroll>
      <LongList
        data={isWaiting ? [] : authorizedAccounts}
        keyExtractor={keyOf}
        renderItem={({ item }) => children(item)}
        ListHeaderComponent={
          <>
            <AccessibilityTitle>{texts.title}</AccessibilityTitle>
            <Typography variant="bodyMedium1" marginTop={8} marginBottom={24}>
              {texts.description}
            </Typography>
          </>
        }
        ListEmptyComponent={isWaiting ? <SkeletonTileWithIcon /> : null}
      />
    </ScrollContainer>
  );
}

import { useEffect, useEffectEvent, type ReactNode } from 'react';

import { useAccounts } from '@/core/accounts';
import type { ClientAccount } from '@/core/api';
import { useEventPublisher, type EventType } from '@/core/events';
import { AccessibilityTitle } from '@/shell/accessibility';
import { LoadFailed } from '@/shell/screens';
import { Box, ScrollContainer, SkeletonTileWithIcon, Typography } from '@/ui-kit';

interface PersonalDataListProps {
  title: string;
  description: string;
  query: { isLoading: boolean; data?: unknown; refetch: () => unknown };
  /** Reported once for each visit. */
  event: EventType;
  children: (account: ClientAccount) => ReactNode;
}

/** One kind of data, account by account. */
export function PersonalDataList({ title, description, query, event, children }: PersonalDataListProps) {
  const { authorizedAccounts, isLoading } = useAccounts();
  const { publishEventWitchBillAccountCodes } = useEventPublisher();
  const report = useEffectEvent(() =>
    publishEventWitchBillAccountCodes(
      event,
      authorizedAccounts.map(({ billAccountCode }) => billAccountCode),
    ),
  );
  useEffect(() => report(), []);

  const isWaiting = isLoading || query.isLoading;
  if (!isWaiting && !query.data) return <LoadFailed onRetry={() => void query.refetch()} />;
  return (
    <ScrollContainer>
      <AccessibilityTitle>{title}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginTop={8} marginBottom={24}>
        {description}
      </Typography>
      {isWaiting ? (
        <SkeletonTileWithIcon />
      ) : (
        authorizedAccounts.map((account) => <Box key={account.billAccountCode}>{children(account)}</Box>)
      )}
    </ScrollContainer>
  );
}

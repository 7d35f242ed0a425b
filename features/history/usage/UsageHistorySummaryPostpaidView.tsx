import { SelectedContextTile } from '@/shell/context';
import { ScrollContainer } from '@/ui-kit';

import { UsageTab } from './UsageTab';

/** What a number that gets a bill has used since. */
export const UsageHistorySummaryPostpaidView = () => (
  <ScrollContainer>
    <SelectedContextTile />
    <UsageTab />
  </ScrollContainer>
);

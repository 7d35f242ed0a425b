/*
 * Loads the connected subscriptions and hands them to the list of numbers, with the screen's title
 * as its child. While there is nothing to show, a skeleton or a screen with a retry takes its
 * place.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { LoadFailed, ScreenSkeleton } from '@/shell/screens';

import { useSSOConnectedSubscriptionsDataQuery } from '../connectedSubscriptions';
import { ConnectedNumbers } from '../ConnectedNumbers';

/** All numbers that are shared, the new invitation among them. */
export function ManageSharedNumberView() {
  const { t } = useTranslation('ManageSharedNumberView');
  const { data, isLoading, refetch } = useSSOConnectedSubscriptionsDataQuery();
  // Loading is asked about before missing data: in the first load there is no data either, and the
  // failure would show too early.
  if (isLoading) return <ScreenSkeleton />;
  if (!data) return <LoadFailed onRetry={() => void refetch()} />;
  return (
    <ConnectedNumbers subscriptions={data.subscriptions}>
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
    </ConnectedNumbers>
  );
}

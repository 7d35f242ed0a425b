/*
 * Loads the connected numbers and hands them to ConnectedNumbers. A press sends the whole
 * connection to the flow, not just a number, since one number can have several connections.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useEventPublisher } from '@/core/events';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { LoadFailed, ScreenSkeleton } from '@/shell/screens';
import { Typography } from '@/ui-kit';

import { isOwnShared, useSSOConnectedSubscriptionsDataQuery } from '../connectedSubscriptions';
import { ConnectedNumbers } from '../ConnectedNumbers';
import { useManageNumbersDataActor } from './useManageNumbersDataActor';

/** The numbers that the customer looks after for others, and the other way round. */
export function ManageNumbersView() {
  const { t } = useTranslation('ManageNumbersView');
  const [, send] = useManageNumbersDataActor();
  const { data, isLoading, refetch } = useSSOConnectedSubscriptionsDataQuery();
  const { publishEventBasic } = useEventPublisher();
  // Publishes on each focus, so also on the way back from another screen. Without useCallback the
  // effect would run again on each render while focused.
  useFocusEffect(useCallback(() => publishEventBasic('added_numbers_list_view'), [publishEventBasic]));

  if (isLoading) return <ScreenSkeleton />;
  // Asks for data and not for an error, so a list that is already there stays when a later refetch
  // fails.
  if (!data) return <LoadFailed onRetry={() => void refetch()} />;
  return (
    <ConnectedNumbers
      subscriptions={data.subscriptions}
      onPress={(connection) =>
        send({ type: isOwnShared(connection) ? 'SharedNumber' : 'ManageNumber', connection })
      }
    >
      <>
        <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
        <Typography variant="bodyMedium1">{t('Subtitle')}</Typography>
      </>
    </ConnectedNumbers>
  );
}

/*
 * Explains the sharing and moves the flow on with Next. The query is called for its loading alone
 * and its result is not used here, so a failure does not show on this screen; the choice of a
 * number has its own retry. Customers who can open managed numbers get a second button for that.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Box, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { useSSOConnectedSubscriptionsDataQuery } from '../connectedSubscriptions';
import { ManagedNumbersButton } from './ManagedNumbersButton';
import { useSharingDataActor } from './useSharingDataActor';

/** What it means to share a number. */
export function ShareInformationView() {
  const { t } = useTranslation('ShareInformationView');
  const [, send] = useSharingDataActor();
  // The next screen needs the list: it loads while the customer reads.
  useSSOConnectedSubscriptionsDataQuery();

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={16}>
        {t('Description')}
      </Typography>
      <Typography variant="bodyMedium2">{t('AdditionalInformation')}</Typography>
      <Box flex={1} minHeight={32} />
      <PrimaryButton onPress={() => send('Next')}>{t('Next')}</PrimaryButton>
      <ManagedNumbersButton />
    </ScrollContainer>
  );
}

import { usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';

import { useTranslation } from '@/core/i18n';
import { useNetworkState } from '@/platform/network';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useLoginActor } from '@/shell/machines';
import { holdScreen } from '@/shell/navigation';
import { Box, Center, NoInternetLargeIcon, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

const holdNoKeys = () => () => undefined;

/** Signing in needs a connection: this stays until there is one. */
export function NoInternetConnectionView() {
  const { t } = useTranslation('NoInternetConnectionView');
  const [, send] = useLoginActor();
  // A device that cannot tell is no reason to hold anybody here.
  const isOffline = useNetworkState().isInternetReachable === false;
  usePreventRemove(isOffline, () => undefined);
  // What would lead away waits, too: a link, or the mobile network.
  useEffect(() => (isOffline ? holdScreen(holdNoKeys) : undefined), [isOffline]);

  return (
    <ScrollContainer>
      <Center marginVertical={48}>
        <NoInternetLargeIcon size={64} accessibilityLabel={t('accessible:NoInternetIcon')} />
      </Center>
      <Box marginHorizontal={8} gap={16}>
        <AccessibilityTitle textAlign="center">{t('Title')}</AccessibilityTitle>
        <Typography variant="bodyMedium1" alignSelf="center">
          {t('Description')}
        </Typography>
      </Box>
      <Box flex={1} minHeight={24} />
      <PrimaryButton disabled={isOffline} onPress={() => send('Refresh')}>
        {t('Button')}
      </PrimaryButton>
    </ScrollContainer>
  );
}

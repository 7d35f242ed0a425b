/*
 * Explains how to go on without Wi-Fi and watches the network type meanwhile. Two things lead away
 * from here, both as events to the login machine: the phone changing to the mobile network, and
 * the button, whose event depends on whether the customer still has to choose a user type.
 */
import { useEffect } from 'react';

import { useTranslation } from '@/core/i18n';
import { selectShowUserTypeSelection, useAppSelector } from '@/core/store';
import { useNetworkState } from '@/platform/network';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useLoginActor } from '@/shell/machines';
import { Box, Logo, PrimaryButton, ScrollContainer, Typography, UnorderedList } from '@/ui-kit';

import { useZorvoCarrier } from './useZorvoCarrier';

/** Over Wi-Fi the mobile network cannot tell who is calling: the customer may turn it off, or sign in by hand. */
export function AutomaticLoginWifiEnabledView() {
  const { t } = useTranslation('AutomaticLoginWifiEnabledView');
  const [, send] = useLoginActor();
  const asksUserType = useAppSelector(selectShowUserTypeSelection);
  const { type } = useNetworkState();
  const { isZorvoCarrier } = useZorvoCarrier();

  useEffect(() => {
    // Only 'cellular' counts. A phone that passes through 'none' on its way from Wi-Fi to the
    // mobile network stays on this screen until the new connection is there.
    if (type === 'cellular') send(isZorvoCarrier ? 'RetryAutomaticLogin' : 'LoginViaSSO');
  }, [type, isZorvoCarrier, send]);

  return (
    <ScrollContainer safeAreView>
      <Logo variant="horizontal" width={104} height={32} marginBottom={48} />
      <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={48}>
        {t('Subtitle')}
      </Typography>
      <UnorderedList>{t('Instruction.Android')}</UnorderedList>
      <Box flex={1} minHeight={24} />
      <PrimaryButton onPress={() => send(asksUserType ? 'ShowUserTypeSelection' : 'LoginViaSSO')}>
        {t('ButtonNext')}
      </PrimaryButton>
    </ScrollContainer>
  );
}

import { useTranslation } from '@/core/i18n';
import { selectBiometricsOption, useAppSelector } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Box, PrimaryButton, ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { useBiometricsInfo } from './useBiometricsInfo';
import { useHeaderTitle } from '../useHeaderTitle';

/** Offers a quicker way to sign in: the device's biometrics, or a PIN where it has none. */
export function BiometricsInfoView() {
  const { t } = useTranslation('BiometryInfoView');
  const { onPress, onSkip } = useBiometricsInfo();
  const option = useAppSelector(selectBiometricsOption);
  const method = option ?? 'PIN_CODE';
  useHeaderTitle(option === undefined ? '' : t(`Header.${method}`));

  // The device has not answered yet, and will in a moment.
  if (option === undefined) return <ScrollContainer />;
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={24}>{t(`Title.${method}`)}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={16}>
        {t(`Description.${method}`)}
      </Typography>
      <Typography variant="bodySmall1">{t(`Description.Small.${method}`, '')}</Typography>
      <Box flex={1} />
      <Box gap={16} marginTop={24}>
        <PrimaryButton onPress={() => onPress()}>{t(`Button.${method}`)}</PrimaryButton>
        <SecondaryButton onPress={onSkip}>{t('Button.Skip')}</SecondaryButton>
      </Box>
    </ScrollContainer>
  );
}

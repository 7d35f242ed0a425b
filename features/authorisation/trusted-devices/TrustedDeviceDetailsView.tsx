import { formatDayFullMonthYear, getFormattedTimeElapsed, isInvalidDate } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import type { ScreenProps } from '@/shell/navigation';
import { Box, Column, PrimaryButton, ScrollContainer, Tile, Typography } from '@/ui-kit';

import { nameOf } from './api';
import { useTrustedDeviceDetails } from './useTrustedDeviceDetails';

const Fact = ({ name, value }: { name: string; value: string }) => (
  <Tile skipRadius>
    <Tile.Header>
      <Column flex={1} accessible>
        <Typography variant="bodyMedium2">{name}</Typography>
        <Typography variant="bodyMedium1">{value}</Typography>
      </Column>
    </Tile.Header>
  </Tile>
);

/** One trusted device: since when, when last, and the way to trust it no more. */
export function TrustedDeviceDetailsView({ route }: ScreenProps<'TrustedDeviceDetailsView'>) {
  const { device } = route.params;
  const { t } = useTranslation('TrustedDevicesDetailsView');
  const { removeTrustedDevice, isLoadingRemoveDevice } = useTrustedDeviceDetails(device);
  const deviceName = nameOf(device);
  const { type, createDate = '', lastLoginDate = '' } = device;
  const firstLogin = createDate && formatDayFullMonthYear(createDate);
  const lastActivity = lastLoginDate && getFormattedTimeElapsed(lastLoginDate);

  return (
    <ScrollContainer>
      <AccessibilityTitle>{deviceName}</AccessibilityTitle>
      {!isInvalidDate(firstLogin) && (
        <Typography variant="bodySmall1" marginTop={4}>
          {`${t('Subtitle')} ${firstLogin}`}
        </Typography>
      )}
      <Tile.Group marginTop={48} marginBottom={24}>
        <Fact name={t('DeviceName')} value={deviceName} />
        {!isInvalidDate(lastActivity) && <Fact name={t('LastActivity')} value={lastActivity} />}
      </Tile.Group>
      <Box flex={1} />
      <Typography variant="bodySmall1" marginBottom={16}>
        {t(`LogoutDescription.${type}`, { deviceName })}
      </Typography>
      <PrimaryButton isLoading={isLoadingRemoveDevice} onPress={removeTrustedDevice}>
        {t(`LogoutButton.${type}`, { deviceName })}
      </PrimaryButton>
    </ScrollContainer>
  );
}

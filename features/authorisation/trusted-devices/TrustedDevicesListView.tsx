/*
 * Fetches the trusted devices and shows them in two groups, browsers and mobiles, the latest login
 * first. The exported view settles which state the query is in and hands a plain array to the
 * inner component, which filters, sorts and draws the tiles. A device of another type gets no
 * tile.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { LoadFailed } from '@/shell/screens';
import { Column, LoadingSpinner, ScrollContainer, Tile, Typography } from '@/ui-kit';
import { useRefetchWhenNotificationsDisabled } from '@/shell/inbox';

import { trustedDevicesKey, useGetTrustedDevicesQuery, type TrustedDevice } from './api';
import { TrustedDeviceTile } from './TrustedDeviceTile';

/**
 * A missing or unreadable date parses to NaN, on which no order can be built. It becomes 0
 * instead, so such a device sorts behind those with a recent login.
 */
const timeOf = ({ lastLoginDate = '' }: TrustedDevice) => Date.parse(lastLoginDate) || 0;
const byLastLogin = (a: TrustedDevice, b: TrustedDevice) => timeOf(b) - timeOf(a);

/** The devices that sign in without a code. */
export function TrustedDevicesListView() {
  const { data, isFetching, refetch } = useGetTrustedDevicesQuery();
  useRefetchWhenNotificationsDisabled(trustedDevicesKey);

  // As data is checked first, a list already at hand stays on the screen while a refetch runs.
  if (data) return <TrustedDevices devices={data.devices ?? []} />;
  if (isFetching) return <LoadingSpinner />;
  return <LoadFailed onRetry={() => void refetch()} />;
}

function TrustedDevices({ devices }: { devices: TrustedDevice[] }) {
  const { t } = useTranslation('TrustedDevicesListView');
  const groups = [
    { type: 'WEB', title: t('Tile.WEB.Title') },
    { type: 'Mobile', title: t('Tile.Mobile.Title'), note: t('Tile.Mobile.Subtitle') },
  ];
  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodySmall1" marginTop={4}>
        {t('Description')}
      </Typography>
      {groups.map(({ type, title, note }) => {
        // The filter makes a new array, so sorting in place leaves the query's own list untouched.
        const members = devices.filter((device) => device.type === type).sort(byLastLogin);
        if (members.length === 0) return null;
        return (
          <Column key={type} marginTop={48}>
            <Typography variant="bodyMedium2" accessibilityRole="header">
              {title}
            </Typography>
            {note && <Typography variant="bodySmall1">{note}</Typography>}
            <Tile.Group marginTop={8}>
              {members.map((device) => (
                <TrustedDeviceTile key={device.id} device={device} />
              ))}
            </Tile.Group>
          </Column>
        );
      })}
    </ScrollContainer>
  );
}

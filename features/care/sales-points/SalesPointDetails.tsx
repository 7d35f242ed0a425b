/*
 * Renders the body of a shop's sheet: its address, a tile that calls, a tile that opens the
 * position in a map app, and a row of hours for each coming day. The call tile is left out when
 * the shop has no phone number, while the address tile is there regardless. The hours come ready
 * as texts from `getOpeningHours`, so nothing is worked out in the markup.
 */
import { useTranslation } from '@/core/i18n';
import { openPhone, openUrl } from '@/platform/appLinks';
import {
  accessibleGroup,
  Box,
  CallIcon,
  CircledLocationIcon,
  Column,
  OpenUrlIcon,
  Row,
  Tile,
  Typography,
} from '@/ui-kit';

import { addressOf, type SalesPoint } from './api';
import { getOpeningHours } from './openingHours';

/**
 * Swallows a failed attempt to open another app. Without it, a device that cannot handle the link
 * would leave an unhandled promise rejection; with it, the press just has no effect.
 */
const ignore = () => undefined;

/** How to reach a shop, and when it is open. */
export function SalesPointDetails({ point }: { point: SalesPoint }) {
  const { t } = useTranslation('SalesPointsDetails');
  // The `geo:` link needs both coordinates. The map hands over shops found by `useMarkers`, which
  // leaves out those that lack one.
  const { address, postalCode, phoneNumber, latitude, longitude } = point;
  // Worked out anew on each render, so the day called today follows the clock. Every `day` text
  // contains its own date, which makes it usable as the row key.
  const days = getOpeningHours(point, { today: t('Today'), closed: t('Closed') });
  return (
    <>
      <Typography variant="bodySmall1" marginBottom={24}>
        {addressOf(point)}
      </Typography>
      <Typography variant="bodyMedium2" accessibilityRole="header" marginBottom={8}>
        {t('SalesPointsDetails')}
      </Typography>
      <Tile.Group marginBottom={32}>
        {phoneNumber && (
          <Tile skipRadius>
            <Tile.Header
              leftIcon={<CallIcon size={36} />}
              onPress={() => void openPhone(phoneNumber).catch(ignore)}
            >
              <Column>
                <Typography variant="bodyMedium2">{t('Call')}</Typography>
                <Typography variant="bodyMedium1">{phoneNumber}</Typography>
              </Column>
            </Tile.Header>
          </Tile>
        )}
        <Tile skipRadius>
          <Tile.Header
            leftIcon={<CircledLocationIcon size={36} />}
            onPress={() => void openUrl(`geo:${latitude},${longitude}`).catch(ignore)}
            onPressIcon={<OpenUrlIcon size={18} />}
          >
            <Column>
              <Typography variant="bodyMedium2">{t('Adress')}</Typography>
              <Typography variant="bodyMedium1">{address}</Typography>
              <Typography variant="bodyMedium1">{postalCode}</Typography>
            </Column>
          </Tile.Header>
        </Tile>
      </Tile.Group>
      <Typography variant="bodyMedium2" accessibilityRole="header" marginBottom={8}>
        {t('openingHours')}
      </Typography>
      <Box gap={4} marginBottom={32} {...accessibleGroup}>
        {days.map(({ day, hours }) => (
          <Row key={day} gap={16}>
            <Typography variant="bodySmall1" flex={1}>
              {day}
            </Typography>
            <Typography variant="bodySmall1" flex={1}>
              {hours}
            </Typography>
          </Row>
        ))}
      </Box>
    </>
  );
}

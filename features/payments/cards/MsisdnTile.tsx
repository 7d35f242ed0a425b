/*
 * Shows a number, formatted, under its contact name, as the upper tile of a card group.
 */
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useContacts } from '@/shell/contacts';
import { Column, Tile, Typography } from '@/ui-kit';

/** A number under the name that the customer knows it by. */
export function MsisdnTile({ msisdn }: { msisdn: string }) {
  const { t } = useTranslation('ManageCardView');
  const { getContactName } = useContacts();
  // The default name stands in only when the lookup gives null or undefined, and its text comes
  // from ManageCardView on every screen.
  return (
    <Tile skipRadius>
      <Tile.Header>
        <Column flex={1}>
          <Typography variant="bodyMedium2">{getContactName(msisdn) ?? t('DefaultName')}</Typography>
          <Typography variant="bodyMedium1">{formatMsisdn(msisdn)}</Typography>
        </Column>
      </Tile.Header>
    </Tile>
  );
}

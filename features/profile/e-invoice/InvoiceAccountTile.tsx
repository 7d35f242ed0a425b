/*
 * Draws one account as a tile, with the other numbers in a body that is left out when there are
 * none. GreenInvoiceView passes an icon and a press handler, InvoiceForm an action.
 */
import type { ReactNode } from 'react';

import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useContacts } from '@/shell/contacts';
import { AdditionalNumbers } from '@/shell/context';
import { Column, Tile, Typography } from '@/ui-kit';

/**
 * leftIcon and onPress reach Tile.Header through the rest props, so a prop added here lands there
 * too unless it is taken out first.
 */
interface InvoiceAccountTileProps {
  msisdn: string;
  otherMsisdns?: string[];
  leftIcon?: ReactNode;
  action?: ReactNode;
  onPress?: () => void;
}

/** An account by one of its numbers, with the others that are on the same invoice. */
export function InvoiceAccountTile({
  msisdn,
  otherMsisdns = [],
  action,
  ...header
}: InvoiceAccountTileProps) {
  const { t } = useTranslation('GreenInvoiceView');
  // A number without a contact name is titled with the "NumberTile.MyNumber" text.
  const { getContactName } = useContacts();
  return (
    <Tile marginBottom={16}>
      <Tile.Header alignItems="center" tileActionComponent={action} {...header}>
        <Column flex={1}>
          <Typography variant="bodyMedium2">{getContactName(msisdn) ?? t('NumberTile.MyNumber')}</Typography>
          <Typography variant="bodyMedium1">{formatMsisdn(msisdn)}</Typography>
        </Column>
      </Tile.Header>
      {otherMsisdns.length > 0 ? (
        <Tile.Body>
          <AdditionalNumbers additionalMsisdn={otherMsisdns} />
        </Tile.Body>
      ) : null}
    </Tile>
  );
}

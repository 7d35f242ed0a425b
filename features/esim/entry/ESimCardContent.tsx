/*
 * Describes a card in up to three lines: the contact's name, the phone number and the card number.
 * Only the phone number is shown in every case.
 */
import { memo } from 'react';

import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useContacts } from '@/shell/contacts';
import { Column, Typography } from '@/ui-kit';

import type { SimSubscription } from '../api';
import { formatSimNo } from '../formatSimNo';

/** Says which card it is: whose number, and what is printed on it. */
export const ESimCardContent = memo(function ESimCardContent({ card }: { card: SimSubscription }) {
  const { t } = useTranslation('ESimCommon');
  // Without a name the phone number moves up to the first line and takes over its bodyMedium2
  // variant.
  const name = useContacts().getContactName(card.msisdn);
  // An empty result leaves out the last line. Otherwise the type picks the wording: 'physical'
  // gives SimNo, and a missing type counts as an eSIM.
  const simNo = formatSimNo(card.simCardNumber);
  return (
    <Column gap={2} flexShrink={1}>
      {name ? <Typography variant="bodyMedium2">{name}</Typography> : null}
      <Typography variant={name ? 'bodyMedium1' : 'bodyMedium2'}>
        {t('phoneNo', { phoneNo: formatMsisdn(card.msisdn) })}
      </Typography>
      {simNo !== '' && (
        <Typography variant="bodySmall1">
          {card.type === 'physical' ? t('SimNo', { simNo }) : t('ESimNo', { simNo })}
        </Typography>
      )}
    </Column>
  );
});

import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { accessibleGroup, Column, Typography } from '@/ui-kit';

import { useContacts } from '../contacts/useContacts';

/** The other numbers of an account, by name where the phone book has one. */
export function AdditionalNumbers({ additionalMsisdn }: { additionalMsisdn: string[] }) {
  const { t } = useTranslation('MsisdnDetailsView');
  const { getContactName } = useContacts();
  return (
    <Column {...accessibleGroup}>
      <Typography variant="hintText1" marginBottom={8}>
        {t('NumberTile.AdditionalNumbers')}
      </Typography>
      {additionalMsisdn.map((msisdn) => {
        const name = getContactName(msisdn);
        const number = formatMsisdn(msisdn);
        return (
          <Typography key={msisdn} variant="bodySmall1">
            {`• ${name ? `${name} (${number})` : number}`}
          </Typography>
        );
      })}
    </Column>
  );
}

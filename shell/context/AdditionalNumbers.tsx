import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { accessibleGroup, Column, Typography } from '@/ui-kit';

import { useContacts } from '../contacts/useContacts';
import { NamedLines } from './NamedLines';

/** The other numbers of an account, by name where the phone book has one. */
export function AdditionalNumbers({ additionalMsisdn }: { additionalMsisdn: string[] }) {
  const { t } = useTranslation('MsisdnDetailsView');
  const { getContactName } = useContacts();
  return (
    <Column {...accessibleGroup}>
      <Typography variant="hintText1" marginBottom={8}>
        {t('NumberTile.AdditionalNumbers')}
      </Typography>
      <NamedLines
        variant="bodySmall1"
        entries={additionalMsisdn.map((msisdn) => ({
          name: getContactName(msisdn),
          value: formatMsisdn(msisdn),
        }))}
      />
    </Column>
  );
}

import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';

import { useContacts } from '../contacts/useContacts';
import { NamedLines } from './NamedLines';

/** The other numbers of an account, by name where the phone book has one. */
export function AdditionalNumbers({ additionalMsisdn }: { additionalMsisdn: string[] }) {
  const { t } = useTranslation('MsisdnDetailsView');
  const { getContactName } = useContacts();
  return (
    <NamedLines
      title={t('NumberTile.AdditionalNumbers')}
      entries={additionalMsisdn.map((msisdn) => ({
        name: getContactName(msisdn),
        value: formatMsisdn(msisdn),
      }))}
    />
  );
}

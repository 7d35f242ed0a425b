/*
 * Lists the accounts with their postal address, matched by billAccountCode to the entries of the
 * address answer. Choosing one sends SelectContract with the account and its address to the flow,
 * which is how the form learns what to edit.
 */
import { useTranslation } from '@/core/i18n';
import { Typography } from '@/ui-kit';

import { correspondenceAddressesKey, useGetClientCorrespondenceAddresses } from './api';
import { addressLines } from './addressFields';
import { PersonalDataList } from './PersonalDataList';
import { PersonalDataTile } from './PersonalDataTile';
import { usePersonalDataActor } from './usePersonalDataActor';

/** The postal address of each account. */
export function CorrespondenceListView() {
  const { t } = useTranslation('CorrespondenceListView');
  const [, send] = usePersonalDataActor();
  const addresses = useGetClientCorrespondenceAddresses();
  // Empty until the answer is there; the list shows its skeleton in the meantime.
  const entries = addresses.data?.accounts ?? [];

  return (
    <PersonalDataList
      title={t('Title')}
      description={t('Subtitle')}
      query={addresses}
      queryKey={correspondenceAddressesKey}
      event="correspondence_data_view"
    >
      {(account) => {
        // An account without an entry gets an empty object, so the checks and addressLines below
        // have something to read.
        const { address = {}, status } =
          entries.find(({ billAccountCode }) => billAccountCode === account.billAccountCode) ?? {};
        // City and postal code are both required: an address with a city alone counts as empty. A
        // pending change comes before this test.
        const isKnown = address.city && address.postalCode;
        return (
          <PersonalDataTile
            account={account}
            state={status === 'pending' ? 'pending' : isKnown ? 'active' : 'empty'}
            title={t('TileTitle')}
            details={
              <Typography variant="bodyMedium1">{addressLines(account, address).join('\n')}</Typography>
            }
            labels={{ pending: t('TilePending'), empty: t('TileSetup') }}
            onEdit={() => send({ type: 'SelectContract', account, address })}
          />
        );
      }}
    </PersonalDataList>
  );
}

/*
 * Puts numbers before agreements in one list, takes the first entry for the header and lists the
 * rest in the body. Names come from the phone book for numbers and from `useAgreementName` for
 * agreements.
 */
import type { ReactNode } from 'react';

import type { ClientAccount } from '@/core/api';
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { Box, ServiceTitle, Tile, type TileProps } from '@/ui-kit';

import { useContacts } from '../contacts/useContacts';
import { NamedLines } from './NamedLines';
import { useAgreementName } from './useAgreementName';

interface AccountTileProps extends TileProps {
  account: ClientAccount;
  headerIcon?: ReactNode;
  headerOnPress?: (first: { msisdn?: string; agreementId?: string }) => void;
}

/** An account, known by its first number or else its first agreement, with everything else on the same bill. */
export function AccountTile({ account, headerIcon, headerOnPress, ...tile }: AccountTileProps) {
  const { t } = useTranslation('PersonalDataView');
  const { getContactName } = useContacts();
  const { getAgreementName } = useAgreementName();

  const numbers = account.subscriptions.map(({ msisdn }) => ({
    name: getContactName(msisdn),
    value: formatMsisdn(msisdn),
  }));
  const agreements = account.agreements.map(({ id }) => ({ name: getAgreementName(id), value: id }));
  const [first] = [...numbers, ...agreements];
  // An account with neither numbers nor agreements draws nothing.
  if (!first) return null;

  // Only an agreement falls back to the default name; a number without a contact stands alone.
  const name = first.name ?? (numbers.length > 0 ? undefined : t('DefaultInstallmentName'));
  const otherNumbers = numbers.slice(1);
  // The header uses up an agreement only where there are no numbers. Two numbers and one agreement
  // leave one of each for the body; two agreements alone leave one.
  const otherAgreements = numbers.length > 0 ? agreements : agreements.slice(1);
  // Passes on the raw number or id from the account, since `first.value` may be formatted for
  // display.
  const open = () =>
    headerOnPress?.(
      numbers.length > 0
        ? { msisdn: account.subscriptions[0]?.msisdn }
        : { agreementId: account.agreements[0]?.id },
    );

  // The caller's tile props come last and may replace the margin.
  return (
    <Tile marginBottom={16} {...tile}>
      <Tile.Header alignItems="center" leftIcon={headerIcon}>
        <ServiceTitle name={name} value={first.value} onOpen={headerOnPress && open} />
      </Tile.Header>
      {otherNumbers.length + otherAgreements.length > 0 && (
        <Tile.Body>
          <Box gap={12}>
            {otherNumbers.length > 0 && <NamedLines title={t('AdditionalNumbers')} entries={otherNumbers} />}
            {otherAgreements.length > 0 && (
              <NamedLines title={t('AdditionalAgreements')} entries={otherAgreements} />
            )}
          </Box>
        </Tile.Body>
      )}
    </Tile>
  );
}

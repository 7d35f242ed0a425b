/*
 * Lets the customer pick the number to share and sends it to the sharing flow. The numbers already
 * shared, taken from the connected subscriptions, are removed from the customer's authorized
 * numbers; what remains goes to a picker. If nothing remains, an information tile with a disabled
 * button takes the picker's place, and the managed numbers can still be opened from there.
 */
import { useMemo, useState } from 'react';

import { useAccounts } from '@/core/accounts';
import { cleanUpMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import type { ContextChoice } from '@/core/accounts';
import { ContextPicker, optionsOf } from '@/shell/context';
import { LoadFailed, ScreenSkeleton } from '@/shell/screens';
import { Box, IconInformationTile, MegaphoneIcon, PrimaryButton, ScrollContainer } from '@/ui-kit';

import { useSSOConnectedSubscriptionsDataQuery } from '../connectedSubscriptions';
import { ManagedNumbersButton } from './ManagedNumbersButton';
import { useSharingDataActor } from './useSharingDataActor';

function NothingToShare() {
  const { t } = useTranslation('SelectSharingMsisdnView');
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
      <IconInformationTile icon={<MegaphoneIcon />} title={t('Tile.Title')} content={t('Tile.Description')} />
      <Box flex={1} minHeight={32} />
      <PrimaryButton disabled>{t('Button')}</PrimaryButton>
      <ManagedNumbersButton />
    </ScrollContainer>
  );
}

interface NumberChoiceProps {
  numbers: string[];
  onChoose: (msisdn: string) => void;
}

/**
 * A component of its own, because useState reads its first value only at mounting: it must not
 * mount before the free numbers are known. The first option is then chosen from the start, and the
 * customer can go on without a tap.
 */
function NumberChoice({ numbers, onChoose }: NumberChoiceProps) {
  const { t } = useTranslation('SelectSharingMsisdnView');
  const options = useMemo(() => optionsOf('msisdn', numbers, t('Numbers')), [numbers, t]);
  const [chosen, choose] = useState<ContextChoice | undefined>(options[0]);
  return (
    <ContextPicker
      title={t('Title')}
      options={options}
      chosen={chosen}
      onChoose={choose}
      buttonText={t('Button')}
      onDone={({ value }) => onChoose(value)}
    />
  );
}

/** Which number to share: each that is not shared with anybody yet. */
export function SelectSharingMsisdnView() {
  const [, send] = useSharingDataActor();
  const { authorizedMsisdns } = useAccounts();
  const { data, isLoading, refetch } = useSSOConnectedSubscriptionsDataQuery();

  // The list has to be there before anything is offered; without it a number already shared would
  // look free.
  if (isLoading) return <ScreenSkeleton />;
  if (!data) return <LoadFailed onRetry={() => void refetch()} />;
  // Both sides are cleaned up before they are compared, as the operator may write 600100101 where
  // the account has 48600100101. The status is not looked at, so a rejected invitation also keeps
  // its number taken. Without subscriptions the set is empty and the authorized numbers are all
  // free.
  const taken = new Set(data.subscriptions?.map(({ donor }) => cleanUpMsisdn(donor)));
  const free = authorizedMsisdns.filter((msisdn) => !taken.has(cleanUpMsisdn(msisdn)));
  if (free.length === 0) return <NothingToShare />;
  return (
    <NumberChoice
      numbers={free}
      onChoose={(selectedNumberToShare) => send({ type: 'SelectedNumberToShare', selectedNumberToShare })}
    />
  );
}

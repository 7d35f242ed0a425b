import { useState } from 'react';

import { useAccounts } from '@/core/accounts';
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useContacts } from '@/shell/contacts';
import { ContextOption } from '@/shell/context';
import { LoadFailed, ScreenSkeleton } from '@/shell/screens';
import {
  BottomBar,
  Box,
  IconInformationTile,
  MegaphoneIcon,
  PrimaryButton,
  RadioGroup,
  ScrollContainer,
  Typography,
} from '@/ui-kit';
import { LongList } from '@/ui-kit/longList';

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
      <ManagedNumbersButton />
    </ScrollContainer>
  );
}

interface NumberChoiceProps {
  numbers: string[];
  onChoose: (msisdn: string) => void;
}

function NumberChoice({ numbers, onChoose }: NumberChoiceProps) {
  const { t } = useTranslation('SelectSharingMsisdnView');
  const { getContactName } = useContacts();
  const [chosen, choose] = useState(numbers[0] ?? '');
  return (
    <ScrollContainer noScroll>
      <RadioGroup framed flex={1} accessibilityLabel={t('Numbers')} value={chosen} onPress={choose}>
        <LongList
          data={numbers}
          keyExtractor={(msisdn) => msisdn}
          renderItem={({ item }) => (
            <ContextOption value={item} label={formatMsisdn(item)} name={getContactName(item)} />
          )}
          ListHeaderComponent={
            <>
              <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
              <Typography variant="bodyMedium1">{t('Numbers')}</Typography>
            </>
          }
        />
      </RadioGroup>
      <BottomBar>
        <PrimaryButton disabled={!numbers.includes(chosen)} onPress={() => onChoose(chosen)}>
          {t('Button')}
        </PrimaryButton>
      </BottomBar>
    </ScrollContainer>
  );
}

/** Which number to share: each that is not shared with anybody yet. */
export function SelectSharingMsisdnView() {
  const [, send] = useSharingDataActor();
  const { authorizedMsisdns } = useAccounts();
  const { data, isLoading, refetch } = useSSOConnectedSubscriptionsDataQuery();

  if (isLoading) return <ScreenSkeleton />;
  if (!data) return <LoadFailed onRetry={() => void refetch()} />;
  const taken = new Set(data.subscriptions?.map(({ donor }) => donor));
  const free = authorizedMsisdns.filter((msisdn) => !taken.has(msisdn));
  if (free.length === 0) return <NothingToShare />;
  return (
    <NumberChoice
      numbers={free}
      onChoose={(selectedNumberToShare) => send({ type: 'SelectedNumberToShare', selectedNumberToShare })}
    />
  );
}

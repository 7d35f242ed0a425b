import { useState } from 'react';

import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { SelectedContextTile } from '@/shell/context';
import { useRefetchWhenNotificationsDisabled } from '@/shell/inbox';
import { LoadFailed } from '@/shell/screens';
import {
  Box,
  IconInformationTile,
  PrimaryButton,
  RadioButton,
  RadioGroup,
  ScrollContainer,
  SectionTitle,
  Typography,
} from '@/ui-kit';

import { tariffKey } from './api';
import { TariffSkeleton } from './TariffSkeleton';
import { useTariffChange } from './useTariffChange';

/** The plans that the selected number may change to. */
export function AvailableTariffPlansView() {
  const { t } = useTranslation('ActiveTariffPlansView');
  const { selectedMsisdn: msisdn = '' } = useChangeContext();
  const { availableTariffs, isTariffLoading, hasFailed, refetch, onChangeTariff } = useTariffChange(msisdn);
  // Plans that arrive later choose nothing: the customer may already be reading them.
  const [selected, setSelected] = useState(availableTariffs[0]?.id ?? '');
  const wanted = availableTariffs.find(({ id }) => id === selected);
  useRefetchWhenNotificationsDisabled(tariffKey(msisdn));

  if (isTariffLoading) return <TariffSkeleton />;
  if (hasFailed) return <LoadFailed onRetry={() => void refetch()} />;
  const isEmpty = availableTariffs.length === 0;
  return (
    <ScrollContainer>
      <SelectedContextTile marginBottom={24} />
      {isEmpty ? (
        <IconInformationTile
          title={t('InformationTile.Title')}
          content={t('InformationTile.Content').trim()}
        />
      ) : (
        <>
          <SectionTitle>{t('AvailablePlans')}</SectionTitle>
          <RadioGroup framed accessibilityLabel={t('AvailablePlans')} value={selected} onPress={setSelected}>
            {availableTariffs.map(({ id, name }) => (
              <RadioButton key={id} value={id}>
                <Typography variant="bodyMedium2">{name}</Typography>
              </RadioButton>
            ))}
          </RadioGroup>
        </>
      )}
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton disabled={!wanted} onPress={() => wanted && onChangeTariff(wanted)}>
        {t('ChangeTariff')}
      </PrimaryButton>
    </ScrollContainer>
  );
}

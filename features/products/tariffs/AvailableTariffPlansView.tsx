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
import { PendingTariffPlan } from './PendingTariffPlan';
import { TariffSkeleton } from './TariffSkeleton';
import { useTariffChange } from './useTariffChange';

/** The plans that the selected number may change to. */
export function AvailableTariffPlansView() {
  const { t } = useTranslation('ActiveTariffPlansView');
  const { selectedMsisdn: msisdn = '' } = useChangeContext();
  const { availableTariffs, onChangeTariff, ...plan } = useTariffChange(msisdn);
  // Plans that arrive later choose nothing: the customer may already be reading them.
  const [selected, setSelected] = useState(availableTariffs[0]?.id ?? '');
  const wanted = availableTariffs.find(({ id }) => id === selected);
  useRefetchWhenNotificationsDisabled(tariffKey(msisdn));

  if (plan.isTariffLoading) return <TariffSkeleton />;
  if (plan.hasFailed) return <LoadFailed onRetry={() => void plan.refetch()} />;
  const number = <SelectedContextTile marginBottom={24} />;
  if (plan.isPendingTariff) return <PendingTariffPlan>{number}</PendingTariffPlan>;
  const isEmpty = availableTariffs.length === 0;
  return (
    <ScrollContainer>
      {number}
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

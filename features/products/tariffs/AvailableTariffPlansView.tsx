/*
 * Offers the plans as radio buttons and hands the picked one to the next screen through the store.
 * Only the id of the picked plan is kept as local state; the plan itself is looked up in the
 * current list at each render. Loading and failure replace the whole screen, while an empty list
 * replaces just the radio group.
 */
import { useState } from 'react';

import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { setTariff, useAppDispatch } from '@/core/store';
import { SelectedContextTile } from '@/shell/context';
import { useRefetchWhenNotificationsDisabled } from '@/shell/inbox';
import { useAppNavigation } from '@/shell/navigation';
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
import { useTariffPlan } from './useTariffPlan';

/** The plans that the selected number may change to. */
export function AvailableTariffPlansView() {
  const { t } = useTranslation('ActiveTariffPlansView');
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { selectedMsisdn: msisdn = '' } = useChangeContext();
  const plan = useTariffPlan(msisdn);
  const { availableTariffs } = plan;
  // Plans that arrive later choose nothing: the customer may already be reading them.
  const [selected, setSelected] = useState(availableTariffs[0]?.id ?? '');
  // Undefined when nothing is picked, or when a refetch has dropped the picked plan; both disable
  // the button. With "S" selected, a new list that holds only "L" gives undefined.
  const wanted = availableTariffs.find(({ id }) => id === selected);
  // The key has to be the one that useTariffQuery uses, or the refetch would miss the plans shown
  // here.
  useRefetchWhenNotificationsDisabled(tariffKey(msisdn));

  if (plan.isTariffLoading) return <TariffSkeleton />;
  if (plan.hasFailed) return <LoadFailed onRetry={() => void plan.refetch()} />;

  const choose = () => {
    // Stored before navigating, so that the plan is in place when the next screen renders.
    if (wanted) dispatch(setTariff(wanted));
    navigation.navigate('ChangeTariffPlanView');
  };
  return (
    <ScrollContainer>
      <SelectedContextTile marginBottom={24} />
      {availableTariffs.length === 0 ? (
        <IconInformationTile title={t('InformationTile.Title')} content={t('InformationTile.Content')} />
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
      <PrimaryButton disabled={!wanted} onPress={choose}>
        {t('ChangeTariff')}
      </PrimaryButton>
    </ScrollContainer>
  );
}

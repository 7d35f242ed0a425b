/*
 * Sets the current plan beside the chosen one and shows the fee before the customer goes on to
 * confirm. useTariffPlan supplies the plans, and useChosenTariff works from its result to give the
 * chosen plan and whether it is gone. A plan that is gone gets a note in place of the button, so
 * there is no way on from here. A fee of 0 is still shown; only a missing fee hides its tile.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useChangeContext } from '@/core/accounts';
import { useEventPublisher } from '@/core/events';
import { formatCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { setTariff, useAppDispatch } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { SelectedContextTile } from '@/shell/context';
import { InvalidNote } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';
import { Box, CircledBasketIcon, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { ProductInfoTile } from '../ProductInfoTile';
import { TariffPlanTile } from './TariffPlanTile';
import { TariffSkeleton } from './TariffSkeleton';
import { useChosenTariff, useTariffPlan } from './useTariffPlan';

/** What changes with the chosen plan, and what the change costs. */
export function ChangeTariffPlanView() {
  const { t } = useTranslation('ChangeTariffPlanView');
  const navigation = useAppNavigation();
  const { selectedMsisdn = '' } = useChangeContext();
  const plan = useTariffPlan(selectedMsisdn, true);
  const { currentTariff, isTariffLoading } = plan;
  const { tariff, isGone } = useChosenTariff(plan);
  const dispatch = useAppDispatch();
  // Undefined while loading holds the report back until the plan has been checked against fresh
  // data. When loading ends the id appears and the report goes out.
  useChangeReport(isTariffLoading ? undefined : tariff?.id);

  if (isTariffLoading) return <TariffSkeleton />;
  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={24}>{t('Title', { plan: tariff?.name })}</AccessibilityTitle>
      <Typography variant="bodyMedium2" marginBottom={8}>
        {t('ForNumber')}
      </Typography>
      <SelectedContextTile marginBottom={24} />
      <TariffPlanTile
        title={t('OldPlanTile')}
        name={currentTariff?.name}
        description={currentTariff?.description}
      />
      <TariffPlanTile title={t('NewPlanTile')} name={tariff?.name} description={tariff?.description} />
      {tariff?.changePrice !== undefined && (
        <>
          <Typography variant="bodyMedium2" marginBottom={8}>
            {t('CostPlanTile')}
          </Typography>
          <ProductInfoTile icon={<CircledBasketIcon />}>{formatCurrency(tariff.changePrice)}</ProductInfoTile>
        </>
      )}
      <Box flexGrow={1} minHeight={24} />
      {isGone ? (
        <InvalidNote>{t('common:NoLongerAvailable')}</InvalidNote>
      ) : (
        <PrimaryButton
          onPress={() => {
            // Stored again because the plan may differ from the one picked on the list: picked at
            // 9.50 and since raised to 49, it is shown here at 49, and that is the copy to carry
            // on.
            if (tariff) dispatch(setTariff(tariff));
            navigation.navigate('ConfirmChangeTariffView');
          }}
        >
          {t('ChangePlanButton')}
        </PrimaryButton>
      )}
    </ScrollContainer>
  );
}

/** Tells the operator each time the summary of a change is looked at. */
function useChangeReport(tariffId?: string) {
  const { publishEventTariffChangeOrBanner } = useEventPublisher();
  // useFocusEffect runs again whenever its callback changes, so the callback has to be memoised.
  // Without that, each render in focus would send another report.
  useFocusEffect(
    useCallback(() => {
      if (tariffId) publishEventTariffChangeOrBanner('tariff_change_screen_view', tariffId);
    }, [publishEventTariffChangeOrBanner, tariffId]),
  );
}

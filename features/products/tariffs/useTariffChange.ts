import { readApiError } from '@/core/api';
import { setTariff, useAppDispatch } from '@/core/store';
import { useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useAppNavigation } from '@/shell/navigation';

import { useChangeTariffMutation } from './tariffs';
import { useTariffPlan } from './useTariffPlan';

/** The tariff plan of the selected number, and the steps to another. */
export function useTariffChange() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const plan = useTariffPlan();
  const { msisdn, availableTariffs, tariff } = plan;
  const { mutateAsync, isLoading } = useChangeTariffMutation();
  const restriction = useOwnershipRestrictionAlert();

  const showLoadError = () =>
    navigation.navigate('DataLoadErrorView', { onPress: () => navigation.popToTop() });

  return {
    ...plan,
    isLoadingChangeTariff: isLoading,

    onShowAvailableTariff: () => {
      if (plan.hasFailed) return showLoadError();
      const canChange = !plan.numberExpired && availableTariffs.length > 0;
      navigation.navigate(canChange ? 'AvailableTariffPlansView' : 'TariffPlanDetailsView');
    },

    onChangeTariff: (wanted: string) => {
      const found = availableTariffs.find(({ id }) => id === wanted);
      if (!found) return showLoadError();
      dispatch(setTariff(found));
      navigation.navigate('ChangeTariffPlanView');
    },

    confirmPlanChange: async () => {
      if (!tariff) return showLoadError();
      try {
        await mutateAsync({ msisdn, id: tariff.id });
        navigation.replace('ChangeTariffStatusView', { status: 'SUCCESS' });
        void plan.refreshTariff();
      } catch (error) {
        if (restriction.shouldShowOwnershipRestrictionAlert(readApiError(error).status))
          restriction.showOwnershipRestrictionAlert();
        else navigation.replace('ChangeTariffStatusView', { status: 'ERROR' });
      }
    },
  };
}

import { setTariff, useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';

import { useTariffPlan } from './useTariffPlan';

/** The tariff plan of a number, and the steps to another. */
export function useTariffChange(msisdn: string) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const plan = useTariffPlan(msisdn);
  const { availableTariffs } = plan;

  const showLoadError = () =>
    navigation.navigate('DataLoadErrorView', { onPress: () => navigation.popToTop() });

  return {
    ...plan,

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
  };
}

import { setTariff, useAppDispatch } from '@/core/store';
import { useAppNavigation } from '@/shell/navigation';

import type { AvailableTariff } from './api';
import { useTariffPlan } from './useTariffPlan';

/** The tariff plan of a number, and the steps to another. */
export function useTariffChange(msisdn: string) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const plan = useTariffPlan(msisdn);

  return {
    ...plan,

    /** The screen that tells why there is no other plan also tells, and asks again, when the plans could not be had. */
    onShowAvailableTariff: () => {
      const canChange = !plan.numberExpired && plan.availableTariffs.length > 0;
      navigation.navigate(canChange ? 'AvailableTariffPlansView' : 'TariffPlanDetailsView');
    },

    onChangeTariff: (wanted: AvailableTariff) => {
      dispatch(setTariff(wanted));
      navigation.navigate('ChangeTariffPlanView');
    },
  };
}

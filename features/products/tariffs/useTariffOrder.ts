/*
 * Sends the order for another tariff plan and replaces the current screen with a status of success
 * or error. For an order whose outcome is unknown, it reads the tariff again to see if the change
 * arrived.
 */
import { readApiError } from '@/core/api';
import { useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { useChangeTariffMutation, useTariffQuery } from './api';

/** Orders another tariff plan for a number. */
export function useTariffOrder(msisdn: string, tariffPlanName?: string) {
  const navigation = useAppNavigation();
  const { tellsRestriction } = useOwnershipRestrictionAlert();
  const { refetch } = useTariffQuery(msisdn);
  return useSubmission(useChangeTariffMutation(msisdn), {
    holds: true,
    ifUnknown: {
      place: 'tariff',
      find: async () => {
        const { status, name } = (await refetch()).data ?? {};
        // Gives undefined, not false, when neither sign of the order is there. Without the check
        // for undefined, a missing answer would match a missing tariffPlanName.
        return status === 'pending' || (name !== undefined && name === tariffPlanName) || undefined;
      },
    },
    onDone: () => navigation.replace('ChangeTariffStatusView', { status: 'SUCCESS', tariffPlanName }),
    onFailed: (error) => {
      const { code } = readApiError(error);
      if (!tellsRestriction(error, msisdn))
        navigation.replace('ChangeTariffStatusView', { status: 'ERROR', errorCode: code });
    },
  });
}

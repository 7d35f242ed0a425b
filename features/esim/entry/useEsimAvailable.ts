/*
 * Sends the availability question for one number and turns the answer or the refusal into the next
 * screen.
 */
import { useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useAppNavigation } from '@/shell/navigation';
import { useSubmission } from '@/shell/forms';

import { useESimAvailabilityMutation } from '../api';
import { refusalOf } from '../failure/eSimErrors';

/** Asks whether the card of a number can be exchanged, and goes on accordingly. */
export function useEsimAvailable(msisdn: string) {
  const navigation = useAppNavigation();
  const { tellsRestriction } = useOwnershipRestrictionAlert();
  const { submit, isSubmitting } = useSubmission(useESimAvailabilityMutation(msisdn), {
    onDone: ({ available, orderExists }) => {
      // With available false and orderExists true the customer is led to the existing order, not
      // to a failure.
      if (orderExists) navigation.replace('ReplaceEsimCardInfoView');
      else navigation.navigate(available ? 'SelectEsimDeviceView' : 'ESimErrorView');
    },
    onFailed: (error) => {
      // When the alert has told of a restriction, the customer stays here; other errors replace
      // this screen.
      if (!tellsRestriction(error, msisdn)) navigation.replace('ESimErrorView', { error: refusalOf(error) });
    },
  });
  return {
    checkAvailability: () => submit({ processType: 'customer_verification' }),
    esimAvailableLoading: isSubmitting,
  };
}

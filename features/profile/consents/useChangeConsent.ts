/*
 * Turns a press into a change of one consent and reports the outcome to the consents flow. The
 * press either sends the change directly or first shows a system alert whose accept button sends
 * it. Success moves the flow on and refreshes the consent lists; failure ends in the ownership
 * alert or in the flow's error result.
 */
import { useQueryClient } from '@tanstack/react-query';

import { readApiError, useGetDiscountList } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';
import { useOwnershipRestrictionAlert } from '@/shell/alerts';

import {
  clientConsentsKey,
  useSaveClientConsentMutation,
  type ClientConsent,
  type ConsentHolder,
} from './api/clientConsents';
import { useConsentsActor } from './useConsents';

/** Whether the number pays less because of its marketing consents. */
function useHasMarketingDiscount(msisdn?: string) {
  // Until the discounts have loaded there are no accounts to search, so the result is false and a
  // withdrawal goes out without a question.
  const { data } = useGetDiscountList();
  return (data?.accounts ?? [])
    .flatMap(({ subscriptions = [] }) => subscriptions)
    .filter((subscription) => subscription.msisdn === msisdn)
    .some(({ discounts = [] }) => discounts.some(({ type, status }) => type === 'Marketing' && status));
}

/** Gives a consent or withdraws it. Who would lose a discount is asked first. */
export function useChangeConsent(consent: ClientConsent, holder: ConsentHolder) {
  const { t } = useTranslation('ManageConsentDetailsView');
  const [{ context }, send] = useConsentsActor();
  const isForDiscount = context.discountOf !== undefined;
  const cache = useQueryClient();
  const hasDiscount = useHasMarketingDiscount(holder.msisdn);
  const restriction = useOwnershipRestrictionAlert();
  const isGiven = consent.state === 'selected';

  const { mutate, isLoading } = useSaveClientConsentMutation(holder, {
    onSuccess: () => {
      send('ModificationSuccess');
      // The key is a prefix, so the lists of all holders and filters under it are refetched. The
      // result is not awaited, so the mutation does not wait for them.
      void cache.invalidateQueries({ queryKey: [clientConsentsKey] });
    },
    onError: (error) => {
      // With the ownership alert the flow gets no event and stays on the details. Who came for a
      // discount skips it and gets the error result, whose retry leads out of the flow.
      if (!isForDiscount && restriction.shouldShowOwnershipRestrictionAlert(readApiError(error).status))
        restriction.showOwnershipRestrictionAlert();
      else send('ModificationError');
    },
  });
  const change = () => {
    send('ModifyConsent');
    mutate({ consent, decision: isGiven ? 'not_selected' : 'selected' });
  };

  return {
    isGiven,
    isChanging: isLoading,
    onPress: () => {
      // Asks only about a given consent that counts towards a discount the number now has. A
      // consent in state 'not_selected' is given at once, whatever the discounts say.
      if (isForDiscount || !isGiven || !consent.discountEligible || !hasDiscount) return change();
      showSystemAlert(t('Alert.title'), t('Alert.subtitle'), [
        { text: t('Alert.accept'), onPress: change },
        { text: t('Alert.cancel'), style: 'cancel' },
      ]);
    },
  };
}

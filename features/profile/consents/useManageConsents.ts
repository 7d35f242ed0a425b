/*
 * Offers one press that gives or withdraws a consent, and leads its outcome into the consents
 * flow. Where a discount may be lost, a system alert comes first and its accept button sends the
 * change. If the answer to a change is lost, the list is loaded again to see whether the state has
 * moved. What still counts as failed ends in an alert on the details or in the flow's error
 * result.
 */
import { isOutcomeUnknown, readApiError, useGetDiscountList } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { showSystemAlert } from '@/platform/alert';
import { useAlert, useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';

import { stateOf, useSaveClientConsentMutation, type ClientConsent, type ConsentHolder } from './api';
import { useConsentsActor } from './useConsentsActor';
import { useShownConsents } from './useShownConsents';

/** Whether the number may pay less because of its marketing consents. Until the operator has answered, it may. */
function useMayHaveMarketingDiscount(msisdn?: string) {
  const { data } = useGetDiscountList();
  // Not knowing counts as yes: a question too many costs one press, a question too few could cost
  // the discount.
  if (!data) return true;
  return (data.accounts ?? [])
    .flatMap(({ subscriptions = [] }) => subscriptions)
    .filter((subscription) => subscription.msisdn === msisdn)
    .some(({ discounts = [] }) => discounts.some(({ type, status }) => type === 'Marketing' && status));
}

/** Gives a consent or withdraws it. Who could lose a discount is asked first. */
export function useManageConsents(consent: ClientConsent, holder: ConsentHolder) {
  const { t } = useTranslation('ManageConsentDetailsView');
  const [{ context }, send] = useConsentsActor();
  const isForDiscount = context.discountOf !== undefined;
  const mayHaveDiscount = useMayHaveMarketingDiscount(holder.msisdn);
  const restriction = useOwnershipRestrictionAlert();
  const { showDefaultAlert } = useAlert();
  const isGiven = stateOf(consent) === 'selected';

  const { refetch } = useShownConsents(holder);
  const { submit, isSubmitting } = useSubmission(useSaveClientConsentMutation(holder), {
    ifUnknown: {
      find: async () => {
        const held = (await refetch()).data?.consents?.find(({ id }) => id === consent.id);
        // Compares with the state before the change. From 'not_selected' to 'no_info' gives true,
        // so the change was taken; 'not_selected' again, or a consent missing from the list, gives
        // undefined.
        return (held && stateOf(held) !== stateOf(consent)) || undefined;
      },
    },
    onDone: () => send('ModificationSuccess'),
    onFailed: (error) => {
      const { status } = readApiError(error);
      // Must come before the other checks: with the outcome unknown, neither a refusal nor an
      // error result would be true. The flow gets no event, so the customer stays on the details
      // and can press again.
      if (isOutcomeUnknown(error)) showDefaultAlert();
      else if (!isForDiscount && restriction.shouldShowOwnershipRestrictionAlert(status, holder.msisdn))
        restriction.showOwnershipRestrictionAlert();
      else send('ModificationError');
    },
  });
  // Anything but 'selected' counts as not given, so a consent in state 'no_info' is sent as
  // 'selected'.
  const change = () => submit({ consent, decision: isGiven ? 'not_selected' : 'selected' });

  return {
    isGiven,
    isChanging: isSubmitting,
    onPress: () => {
      // Asks only if a given, eligible consent is withdrawn outside a visit for a discount, and
      // the number may have one. With 'selected', eligible and discounts not yet loaded, the alert
      // appears.
      if (isForDiscount || !isGiven || !consent.discountEligible || !mayHaveDiscount) return change();
      showSystemAlert(t('Alert.title'), t('Alert.subtitle'), [
        { text: t('Alert.accept'), onPress: change },
        { text: t('Alert.cancel'), style: 'cancel' },
      ]);
    },
  };
}

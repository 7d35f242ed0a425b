import { readApiError } from '@/core/api';
import { useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { useProductChangeMutation, type ProductChangeRequest } from '../api';
import type { SelectedProduct } from '../useSelectedProduct';

type Operation = ProductChangeRequest['operation'];
type Decisions = ProductChangeRequest['consentDecisions'];

/** Orders a product or gives it up, and tells how that went. */
export function useProductChange({ msisdn, product }: SelectedProduct, operation: Operation) {
  const navigation = useAppNavigation();
  const restriction = useOwnershipRestrictionAlert();
  const { submit, isSubmitting } = useSubmission(useProductChangeMutation(msisdn), {
    holds: true,
    onDone: ({ deactivationDate }) =>
      navigation.replace('ProductActivationStatusView', { status: true, operation, deactivationDate }),
    onFailed: (error) => {
      const { status, code } = readApiError(error);
      if (restriction.shouldShowOwnershipRestrictionAlert(status, msisdn))
        restriction.showOwnershipRestrictionAlert();
      else navigation.replace('ProductActivationStatusView', { status: false, operation, errorCode: code });
    },
  });

  const { productId: id, type, instanceId, status } = product;
  return {
    isSubmitting,
    submit: (consentDecisions: Decisions = [], parameters?: ProductChangeRequest['parameters']) =>
      submit({ id, type, instanceId, status, operation, consentDecisions, parameters }),
  };
}

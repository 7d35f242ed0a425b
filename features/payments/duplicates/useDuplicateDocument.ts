/*
 * Sends an order for duplicates under the selected bill and decides what the customer sees next. A
 * success is remembered in the store, where useDuplicates reads it, and leads to the status
 * screen. An ownership restriction or a service that is not ready raises an alert over the open
 * form, while other failures replace the form with the error version of the status screen.
 */
import { readApiError } from '@/core/api';
import {
  selectSelectedBill,
  selectSelectedDuplicateInvoice,
  setSelectedInvoiceToDuplicate,
  SSOLoginSubtype,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useBusinessAccessDeniedAlert, useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';
import { useAuthorizationDict } from '@/shell/session';

import type { DuplicateDocumentRef } from './duplicateRules';
import { usePostDocumentReprintMutation } from './api';

/** Orders duplicates. What may be tried again soon keeps the order open, with an alert. */
export function useDuplicateDocument() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const ordered = useAppSelector(selectSelectedDuplicateInvoice);
  const { msisdn, billAccountCode = '' } = useAppSelector(selectSelectedBill) ?? {};
  const { getLoginSubType } = useAuthorizationDict();
  const restriction = useOwnershipRestrictionAlert();
  const showBusinessAccessDeniedAlert = useBusinessAccessDeniedAlert();

  const { submit, isSubmitting } = useSubmission(usePostDocumentReprintMutation(), {
    holds: true,
    ifUnknown: { place: 'documents' },
    onDone: (_answer, { documents }) => {
      // The action carries the whole list, earlier orders included, since getOrderable and
      // getPending need all of them to correct the loaded statuses.
      dispatch(setSelectedInvoiceToDuplicate({ selectedDuplicateInvoice: [...ordered, ...documents] }));
      // Replacing the form takes it out of the history, so closing the status screen leads back to
      // where the order was started, not to the form.
      navigation.replace('DuplicateDocumentStatusView', { success: true });
    },
    onFailed: (error) => {
      const { status, code, type } = readApiError(error);
      if (restriction.shouldShowOwnershipRestrictionAlert(status, msisdn))
        return restriction.showOwnershipRestrictionAlert();
      if (code === 'service_not_ready') return restriction.showServiceNotReadyAlert();
      // The error screen comes first, and a business login that was denied access gets its alert
      // on top of that.
      navigation.replace('DuplicateDocumentStatusView', { success: false });
      if (type === 'access_denied' && getLoginSubType() === SSOLoginSubtype.BUSINESS)
        showBusinessAccessDeniedAlert();
    },
  });

  return {
    // An empty or missing msisdn is sent as undefined, while a missing account code is sent as an
    // empty string.
    order: (documents: DuplicateDocumentRef[]) =>
      submit({ documents, subscription: msisdn || undefined, billAccountCode }),
    isOrdering: isSubmitting,
  };
}

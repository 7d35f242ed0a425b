/*
 * Sends an order for duplicates and decides what the customer sees next. On success the documents
 * join those already ordered in the store and the status screen opens; on failure explain chooses
 * between an alert and that screen. submit catches a failed request itself, so its caller is not
 * told of the failure by a rejection.
 */
import { useChangeContext } from '@/core/accounts';
import { readApiError, usePostDocumentReprintMutation } from '@/core/api';
import {
  selectSelectedDuplicateInvoice,
  setSelectedInvoiceToDuplicate,
  SSOLoginSubtype,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import {
  useAuthorizationDict,
  useBusinessAccessDeniedAlert,
  useOwnershipRestrictionAlert,
} from '@/shell/alerts';
import { useAppNavigation } from '@/shell/navigation';

import type { DuplicateDocumentRef } from './documentRules';

/** Orders duplicates. What may be tried again soon keeps the order open, with an alert. */
export function useDuplicateOrder() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const ordered = useAppSelector(selectSelectedDuplicateInvoice);
  const { selectedMsisdn, selectedBillAccountCode = '' } = useChangeContext();
  const { mutateAsync, isLoading } = usePostDocumentReprintMutation();
  const { getLoginSubType } = useAuthorizationDict();
  const restriction = useOwnershipRestrictionAlert();
  const showBusinessAccessDeniedAlert = useBusinessAccessDeniedAlert();

  // The first two cases show an alert and stay on the order. Anything else opens the status screen
  // as failed, and a business customer whose access was denied gets an alert on top of that.
  const explain = (error: unknown) => {
    const { status, code, type } = readApiError(error);
    if (restriction.shouldShowOwnershipRestrictionAlert(status)) {
      restriction.showOwnershipRestrictionAlert();
    } else if (code === 'service_not_ready') {
      restriction.showServiceNotReadyAlert();
    } else {
      navigation.navigate('DuplicateDocumentStatusView', { success: false });
      if (type === 'access_denied' && getLoginSubType() === SSOLoginSubtype.BUSINESS)
        showBusinessAccessDeniedAlert();
    }
  };

  const submit = async (documents: DuplicateDocumentRef[]) => {
    try {
      await mutateAsync({
        documents,
        subscription: selectedMsisdn || undefined,
        billAccountCode: selectedBillAccountCode,
      });
    } catch (error) {
      explain(error);
      // Leaving here keeps documents of a failed order from being stored as ordered.
      return;
    }
    // Earlier orders are kept and the new ones appended, because the action gets the whole list:
    // one ordered before and two now are stored as three.
    dispatch(setSelectedInvoiceToDuplicate({ selectedDuplicateInvoice: [...ordered, ...documents] }));
    navigation.navigate('DuplicateDocumentStatusView', { success: true });
  };

  return { submit, isLoading };
}

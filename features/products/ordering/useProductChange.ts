/*
 * Sends the order or the cancellation of one product and then opens the status screen with the
 * result. The returned submit first puts the product into the store and then hands the request to
 * the shared submission, which goes on to onDone or onFailed. When the outcome is unknown, find
 * reads the product list again and judges by it whether the change took place.
 */
import { readApiError } from '@/core/api';
import { isPendingStatus, isPossible, useProductsQuery, type Product } from '@/core/products';
import { selectProduct, useAppDispatch } from '@/core/store';
import { useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { useProductChangeMutation, type ProductChangeRequest } from '../api';
import type { SelectedProduct } from '../useSelectedProduct';

type Operation = ProductChangeRequest['operation'];
type Decisions = ProductChangeRequest['consentDecisions'];

/**
 * Whether an order shows: the product is on its way, or there and no longer on offer. What was recommended may never be in
 * the list.
 */
const isOrdered = (same: readonly Product[]) =>
  same.some(({ status }) => isPendingStatus(status)) ||
  (same.length > 0 && !same.some((one) => one.status === 'inactive' || isPossible('activate', one)));

/** Orders a product or gives it up, and tells how that went. */
export function useProductChange({ msisdn, product }: SelectedProduct, operation: Operation) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { tellsRestriction } = useOwnershipRestrictionAlert();
  // Disabled, so this hook asks for nothing on its own; the list is read when find calls refetch.
  const { refetch } = useProductsQuery(msisdn, [], { enabled: false });
  const { submit, isSubmitting } = useSubmission(useProductChangeMutation(msisdn), {
    holds: true,
    ifUnknown: {
      place: 'products',
      find: async ({ id, instanceId }) => {
        const { products } = (await refetch()).data ?? {};
        const same = products?.filter((one) => one.productId === id) ?? [];
        const held = same.filter((one) => !instanceId || one.instanceId === instanceId);
        // A cancellation counts as done when no matching instance can still be deactivated, so a
        // product that is gone from the list counts too. For an order an empty match proves
        // nothing.
        const isDone =
          operation === 'activate' ? isOrdered(same) : !held.some((one) => isPossible('deactivate', one));
        // Undefined means not confirmed: either no list came, or the change does not show in it.
        return products && isDone ? { deactivationDate: same[0]?.nextBillingPeriodStatusDate } : undefined;
      },
    },
    onDone: ({ deactivationDate }) =>
      navigation.replace('ProductActivationStatusView', { status: true, operation, deactivationDate }),
    // tellsRestriction is asked first: when it has told the customer of a restriction, the status
    // screen is left out.
    onFailed: (error) => {
      const { code } = readApiError(error);
      if (!tellsRestriction(error, msisdn))
        navigation.replace('ProductActivationStatusView', { status: false, operation, errorCode: code });
    },
  });

  const { productId: id, type, instanceId, status } = product;
  return {
    isSubmitting,
    submit: (consentDecisions: Decisions = [], parameters?: ProductChangeRequest['parameters']) => {
      // The result tells of the product as it was agreed to.
      dispatch(selectProduct(product));
      submit({ id, type, instanceId, status, operation, consentDecisions, parameters });
    },
  };
}

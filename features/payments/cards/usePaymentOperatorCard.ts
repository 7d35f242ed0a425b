/*
 * Removes a card and also settles the case where the answer to the request was lost.
 * `deletePaymentCard` submits the hash and operator from the loaded reference, and the submission
 * ends in `onDone` or `onFailed`. A known process is noted and followed on 'ManageCardView'; a
 * card found to be gone goes straight to its result.
 */
import { readApiError } from '@/core/api';
import { useAlert, useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { useDeletePaymentCardMutation, usePaymentReferenceQuery } from './api';
import { useNoteCardOperation } from './usePaymentReferencePendingOperation';

/** The error screen and the question whether to remove the card. */
const SCREENS_OF_A_FAILURE = 2;

/** Removes the card of a number. */
export function usePaymentOperatorCard(msisdn: string) {
  const navigation = useAppNavigation();
  const { data, refetch } = usePaymentReferenceQuery(msisdn);
  const noteOperation = useNoteCardOperation(msisdn);
  const { showAlert } = useAlert();
  const restriction = useOwnershipRestrictionAlert();

  const { submit, isSubmitting } = useSubmission(useDeletePaymentCardMutation(msisdn), {
    holds: true,
    ifUnknown: {
      place: 'cards',
      // Asks whether the card is still there. An empty object says that it is gone and, having no
      // `processId`, takes the first branch of `onDone`. `undefined` means that the card remains
      // or that nothing could be read, so no success is claimed.
      find: async () => {
        const { data: left } = await refetch();
        return left && !left.paymentReference?.cardNumberMask ? {} : undefined;
      },
    },
    onDone: ({ processId }) => {
      // The answer was lost, and the card is gone.
      if (!processId) return navigation.replace('CardOperationResultView', { msisdn, type: 'DELETE' });
      // Noted before the screens change, so 'ManageCardView' can find the operation in the store.
      noteOperation('DELETE', processId);
      // There the customer sees how it ends, also whoever came from a product.
      navigation.popTo('ManageCardView');
    },
    onFailed: (error) => {
      if (restriction.shouldShowOwnershipRestrictionAlert(readApiError(error).status, msisdn))
        return restriction.showOwnershipRestrictionAlert();
      navigation.navigate('DataLoadErrorView', {
        onPress: () => {
          void refetch();
          navigation.pop(SCREENS_OF_A_FAILURE);
        },
      });
    },
  });

  const deletePaymentCard = () => {
    // Until the reference has loaded both are undefined, which ends in the alert and not in a
    // request.
    const { paymentHash, operatorId } = data?.paymentReference ?? {};
    if (paymentHash && operatorId) submit({ operatorId, paymentHash });
    else showAlert('default_error', [{ text: 'OK', onPress: () => navigation.goBack() }]);
  };
  return { deletePaymentCard, isRemoving: isSubmitting };
}

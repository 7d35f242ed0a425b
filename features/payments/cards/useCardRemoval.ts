/*
 * Removes a card by the hash and operator found in its payment reference. A removal that starts is
 * noted as pending and the question is closed; its end is followed elsewhere through the store. A
 * failure leads to the ownership alert or to the error screen.
 */
import { readApiError, useDeletePaymentCardMutation, usePaymentReferenceQuery } from '@/core/api';
import { useAlert, useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useAppNavigation } from '@/shell/navigation';

import { useNoteCardOperation } from './useCardOperation';

/** The error screen and the question whether to remove the card. */
const SCREENS_OF_A_FAILURE = 2;

/** Removes the card of a number. */
export function useCardRemoval(msisdn: string) {
  const navigation = useAppNavigation();
  const { data, refetch } = usePaymentReferenceQuery(msisdn);
  const { mutateAsync, isLoading } = useDeletePaymentCardMutation();
  const noteOperation = useNoteCardOperation(msisdn);
  const { showAlert } = useAlert();
  const restriction = useOwnershipRestrictionAlert();

  const deletePaymentCard = async () => {
    const { paymentHash, operatorId } = data?.paymentReference ?? {};
    // The reference may be absent, still loading or incomplete; in each case no request is sent.
    if (!paymentHash || !operatorId) {
      showAlert('default_error', [{ text: 'OK', onPress: () => navigation.goBack() }]);
      return;
    }
    try {
      const { processId } = await mutateAsync({ msisdn, operatorId, paymentHash });
      if (processId) noteOperation('DELETE', processId);
      navigation.goBack();
    } catch (error) {
      if (restriction.shouldShowOwnershipRestrictionAlert(readApiError(error).status, msisdn)) {
        restriction.showOwnershipRestrictionAlert();
        // Stops here so that the error screen does not open as well.
        return;
      }
      navigation.navigate('DataLoadErrorView', {
        // Reads the card again, then drops both screens, so the customer lands on the one beneath
        // the question.
        onPress: () => {
          void refetch();
          navigation.pop(SCREENS_OF_A_FAILURE);
        },
      });
    }
  };
  return { deletePaymentCard, isRemoving: isLoading };
}

/*
 * Holds the state of the card form and takes it through to the operator's page. A press validates
 * the consents and the address, asks the server for a page and a process id, and opens that page.
 * When the page reaches the callback address, the operation is noted in the store and the result
 * screen opens. A failure on the way to the page ends in an alert.
 */
import { useEffect, useState } from 'react';

import { useChangeContext } from '@/core/accounts';
import {
  apiAddress,
  readApiError,
  usePaymentReferenceMutation,
  type PaymentOperatorConsent,
} from '@/core/api';
import { useAlert, useOwnershipRestrictionAlert } from '@/shell/alerts';
import { CommonRegexps, useConsents, useInputConfirmation } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { useAccountEmailQuery } from '../api/accountEmail';
import { useNoteCardOperation } from './useCardOperation';

export const PAYMENT_OPERATOR_ID = 'BlueMedia';

/** The card is checked by charging and returning so much, in złoty. */
const CHECKED_AMOUNT = 1;

/**
 * What the payment operator wants to know and to have accepted before it takes a card. With `onAdded` the card is taken
 * for an order, which goes on when the operator has the card.
 */
export function useCardAdding(
  operatorConsents: readonly PaymentOperatorConsent[],
  onAdded?: (processId: string) => unknown,
) {
  const navigation = useAppNavigation();
  const { selectedMsisdn: msisdn = '', selectedBillAccountCode = '' } = useChangeContext();
  const { data: account } = useAccountEmailQuery(selectedBillAccountCode);
  const { mutateAsync, isLoading } = usePaymentReferenceMutation(msisdn);
  // Passing `onAdded` is all that marks an order; the request and the noted operation both carry
  // this value.
  const processType = onAdded ? 'combined_activation' : 'self_added';
  const noteOperation = useNoteCardOperation(msisdn, processType);
  const { showDefaultAlert } = useAlert();
  const restriction = useOwnershipRestrictionAlert();
  const email = useInputConfirmation(CommonRegexps.EMAIL_REGEXP);
  const [usesAccountEmail, setUsesAccountEmail] = useState(false);

  const consentsHook = useConsents<PaymentOperatorConsent>();
  const regulationsHook = useConsents<PaymentOperatorConsent>();
  const { setInitialConsents } = consentsHook;
  const { setInitialConsents: setRegulations } = regulationsHook;
  // Runs again whenever the array is a new one, even with equal content, so a caller should keep
  // the same array between renders. A consent of any other type would land in neither list.
  useEffect(() => {
    setInitialConsents(operatorConsents.filter(({ type }) => type === 'standard'));
    setRegulations(operatorConsents.filter(({ type }) => type === 'regulation'));
  }, [operatorConsents, setInitialConsents, setRegulations]);

  // Writes the same address to the field and its confirmation, so the two agree without typing;
  // switching off empties both.
  const toggleAccountEmail = (isOn: boolean) => {
    const address = isOn ? (account?.email ?? '') : '';
    setUsesAccountEmail(isOn);
    email.setDisableEdit(isOn);
    email.setConfirmationRequired(false);
    email.setWithImmediateCheck(address !== '');
    email.setBaseInputValue(address);
    email.setConfirmationInputValue(address);
  };

  /** Every part is checked, so that everything that is missing shows at once. */
  const validate = () => {
    // All four calls run while the array is built; joined with `&&`, the first failure would keep
    // the others from showing theirs.
    const checks = [
      regulationsHook.validateAllRequiredSelected(),
      consentsHook.validateAllRequiredSelected(),
      email.validateConfirmationInput(),
      CommonRegexps.EMAIL_REGEXP.test(email.baseInputValue.trim()),
    ];
    email.onBaseInputBlur();
    email.onConfirmationInputBlur();
    return checks.every(Boolean);
  };

  const activateNewCard = async () => {
    if (!validate()) return;
    try {
      const { url, processId } = await mutateAsync({
        email: email.baseInputValue.trim(),
        amount: CHECKED_AMOUNT,
        operatorId: PAYMENT_OPERATOR_ID,
        subscription: msisdn,
        processType,
      });
      // Thrown inside the `try`, so an answer without a page or an id is handled like a failed
      // request.
      if (!url || !processId) throw new Error('The payment operator named no page');
      navigation.navigate('GenericWebViewAccountStack', {
        url,
        scrollBehavior: 'padding',
        callbackUrl: apiAddress('/api/web/v1/payment/transaction'),
        // Noted only here, so a page that is left early leaves no operation behind, and before the
        // result screen is asked for, so the store already has it.
        onCallback: () => {
          noteOperation('ADD', processId);
          navigation.replace('PendingCardOperationResultView', {
            msisdn,
            onSuccess: onAdded && (() => void onAdded(processId)),
          });
        },
      });
    } catch (error) {
      if (restriction.shouldShowOwnershipRestrictionAlert(readApiError(error).status))
        restriction.showOwnershipRestrictionAlert();
      else showDefaultAlert();
    }
  };

  return {
    msisdn,
    email,
    hasAccountEmail: Boolean(account?.email),
    usesAccountEmail,
    toggleAccountEmail,
    consentsHook,
    regulationsHook,
    validate,
    activateNewCard,
    isSending: isLoading,
  };
}

export type CardAdding = ReturnType<typeof useCardAdding>;

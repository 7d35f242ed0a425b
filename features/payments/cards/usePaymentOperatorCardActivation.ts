import { useEffect, useState } from 'react';

import { useAccounts } from '@/core/accounts';
import { apiAddress, readApiError } from '@/core/api';
import { useAlert, useOwnershipRestrictionAlert } from '@/shell/alerts';
import { CommonRegexps, useConsents, useInputConfirmation, useSubmission } from '@/shell/forms';
import { holdScreen, useAppNavigation } from '@/shell/navigation';
import { guardPage } from '@/platform/backButton';

import { useAccountEmailQuery } from '../prepaid/api';
import {
  hasEnded,
  PAYMENT_OPERATOR_ID,
  usePaymentReferenceMutation,
  usePaymentReferenceStatusQuery,
  type PaymentOperatorConsent,
} from './api';
import { useNoteCardOperation } from './usePaymentReferencePendingOperation';

/** The card is checked by charging and returning so much, in złoty. */
const CHECKED_AMOUNT = 1;

/** An order that goes on when the operator has the card, unless the customer leaves before. */
interface CardOrder {
  onAdded: (processId: string) => void;
  onLeft: () => void;
}

/** What the payment operator wants to know and to have accepted before it takes a card, for an order or for itself. */
export function usePaymentOperatorCardActivation(
  msisdn: string,
  operatorConsents: readonly PaymentOperatorConsent[],
  order?: CardOrder,
) {
  const navigation = useAppNavigation();
  const { getBillAccountCodeByMsisdn } = useAccounts();
  const { data: account } = useAccountEmailQuery(getBillAccountCodeByMsisdn(msisdn) ?? '');
  const processType = order ? 'combined_activation' : 'self_added';
  const noteOperation = useNoteCardOperation(msisdn, processType);
  const { showDefaultAlert } = useAlert();
  const restriction = useOwnershipRestrictionAlert();
  const email = useInputConfirmation(CommonRegexps.EMAIL_REGEXP);
  const [usesAccountEmail, setUsesAccountEmail] = useState(false);

  const consentsHook = useConsents<PaymentOperatorConsent>();
  const regulationsHook = useConsents<PaymentOperatorConsent>();
  const { setInitialConsents } = consentsHook;
  const { setInitialConsents: setRegulations } = regulationsHook;
  useEffect(() => {
    setInitialConsents(operatorConsents.filter(({ type }) => type === 'standard'));
    setRegulations(operatorConsents.filter(({ type }) => type === 'regulation'));
  }, [operatorConsents, setInitialConsents, setRegulations]);

  const toggleAccountEmail = (isOn: boolean) => {
    setUsesAccountEmail(isOn);
    email.fillIn(isOn ? account?.email : undefined);
  };

  /** Every part is checked, so that everything that is missing shows at once. */
  const validate = () => {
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

  // A link would lead away from the operator's page, and from the order that waits for the card.
  const [processAtOperator, setProcessAtOperator] = useState<string>();
  useEffect(() => (processAtOperator ? holdScreen(guardPage) : undefined), [processAtOperator]);
  const { refetch: askOnce } = usePaymentReferenceStatusQuery(processAtOperator, {
    enabled: false,
    retry: false,
  });

  const { submit, isSubmitting } = useSubmission(usePaymentReferenceMutation(msisdn), {
    holds: true,
    onDone: ({ url, processId }) => {
      if (!url || !processId) return showDefaultAlert();
      const goOn = () => {
        noteOperation('ADD', processId);
        // The page goes, and with it the form, which has done its work. An order goes on from its own.
        if (!order) navigation.pop();
        navigation.replace('PendingCardOperationResultView', {
          msisdn,
          onSuccess:
            order &&
            (() => {
              order.onAdded(processId);
              setProcessAtOperator(undefined);
            }),
          onLeave: order?.onLeft,
        });
      };
      setProcessAtOperator(processId);
      navigation.navigate('GenericWebViewAccountStack', {
        url,
        callbackUrl: apiAddress('/api/web/v1/payment/transaction'),
        onCallback: goOn,
        findOutcome: async () => {
          const { data } = await askOnce();
          if (hasEnded(data)) return goOn;
          setProcessAtOperator(undefined);
          return undefined;
        },
      });
    },
    onFailed: (error) => {
      if (restriction.shouldShowOwnershipRestrictionAlert(readApiError(error).status, msisdn))
        restriction.showOwnershipRestrictionAlert();
      else showDefaultAlert();
    },
  });

  const activateNewCard = () => {
    if (!validate()) return;
    submit({
      email: email.baseInputValue.trim(),
      amount: CHECKED_AMOUNT,
      operatorId: PAYMENT_OPERATOR_ID,
      subscription: msisdn,
      processType,
    });
  };

  return {
    email,
    hasAccountEmail: Boolean(account?.email),
    usesAccountEmail,
    toggleAccountEmail,
    consentsHook,
    regulationsHook,
    validate,
    activateNewCard,
    isSending: isSubmitting,
  };
}

export type CardActivation = ReturnType<typeof usePaymentOperatorCardActivation>;

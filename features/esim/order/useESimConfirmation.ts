import { useState } from 'react';

import { selectSelectedDeviceDestination, useAppSelector } from '@/core/store';
import { useSubscriptionEmail } from '@/features/payments';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { useSimChangeMutation, useSimDocumentsMutation } from '../api/exchange';
import { buildErrorResponse } from '../failure/eSimErrors';
import { useWifi } from '../failure/useWifi';
import { useSelectedNumber } from '../useSelectedNumber';

/** Orders the exchange, once the customer has given an address and accepted the terms. */
export function useESimConfirmation() {
  const navigation = useAppNavigation();
  const msisdn = useSelectedNumber();
  const isForThisDevice = useAppSelector(selectSelectedDeviceDestination) === 'CURRENT';
  const { isWifiEnabled } = useWifi();
  const { emailInputHook: emailInput, emailLoading, validateEmail } = useSubscriptionEmail(msisdn);
  const [isAccepted, setAccepted] = useState(false);
  const [isReminded, setReminded] = useState(false);

  const { mutateAsync: acceptTerms } = useSimDocumentsMutation();
  const { mutateAsync: changeCard } = useSimChangeMutation(msisdn);
  const email = emailInput.baseInputValue.trim();
  const { submit, isSubmitting } = useSubmission(
    async () => {
      await acceptTerms({ msisdn, email });
      await changeCard();
    },
    {
      onDone: () => navigation.navigate('GenerateESimView'),
      onFailed: () => navigation.replace('DataLoadErrorView'),
    },
  );

  const order = () => {
    if (!validateEmail()) return;
    if (!isAccepted) return setReminded(true);
    // The connection of the card itself is about to end.
    if (isForThisDevice && !isWifiEnabled)
      return navigation.navigate('ESimErrorView', { error: buildErrorResponse('no_internet_connection') });
    submit();
  };

  return {
    emailInput,
    emailLoading,
    isAccepted,
    isReminded: isReminded && !isAccepted,
    accept: (accepted: boolean) => {
      setAccepted(accepted);
      setReminded(false);
    },
    order,
    isSubmitting,
  };
}

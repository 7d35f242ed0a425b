/*
 * Holds the state of the confirmation form and decides whether a press sends anything. `order`
 * checks the address, the acceptance and the connection in this sequence and stops at the first
 * that fails; only then does `useESimOrder` take over with the requests and the navigation.
 */
import { useState } from 'react';

import { selectSelectedDeviceDestination, useAppSelector } from '@/core/store';
import { useSubscriptionEmail } from '@/features/payments';
import { useAppNavigation } from '@/shell/navigation';

import { buildErrorResponse } from '../failure/eSimErrors';
import { useWifi } from '../failure/useWifi';
import { useSelectedNumber } from '../useSelectedNumber';
import { useESimOrder } from './useESimOrder';

/** Orders the exchange, once the customer has given an address and accepted the terms. */
export function useESimConfirmation() {
  const navigation = useAppNavigation();
  const msisdn = useSelectedNumber();
  const isForThisDevice = useAppSelector(selectSelectedDeviceDestination) === 'CURRENT';
  const { isWifiEnabled } = useWifi();
  const { emailInputHook: emailInput, emailLoading, validateEmail } = useSubscriptionEmail(msisdn);
  const [isAccepted, setAccepted] = useState(false);
  const [isReminded, setReminded] = useState(false);

  const { submit, isSubmitting } = useESimOrder(msisdn);

  const order = () => {
    if (!validateEmail()) return;
    if (!isAccepted) return setReminded(true);
    // The connection of the card itself is about to end.
    if (isForThisDevice && !isWifiEnabled)
      return navigation.navigate('ESimErrorView', { error: buildErrorResponse('no_internet_connection') });
    // Spaces around the address are cut off here, at the moment of sending.
    submit({ email: emailInput.baseInputValue.trim() });
  };

  return {
    emailInput,
    emailLoading,
    isAccepted,
    isReminded: isReminded && !isAccepted,
    // Clears the reminder for either value, so unticking the box does not bring it back before the
    // next press.
    accept: (accepted: boolean) => {
      setAccepted(accepted);
      setReminded(false);
    },
    order,
    isSubmitting,
  };
}

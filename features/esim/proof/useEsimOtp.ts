/*
 * Sends and checks the code through one availability request: without `otp` it asks for a code,
 * with `otp` it checks one. Each use has its own submission and so its own busy state, but both
 * share `onFailed`, because the operator reports even a code on its way as a refusal.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { readApiError } from '@/core/api';
import { useAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';

import { useESimAvailabilityMutation } from '../api';
import { useSelectedNumber } from '../useSelectedNumber';

export const ESIM_OTP_LENGTH = 6;
const processType = 'customer_authorization';

/** The code that proves that the customer holds the card. */
export function useEsimOtp() {
  const navigation = useAppNavigation();
  const msisdn = useSelectedNumber();
  const { showAlert, showDefaultAlert, getAlertText } = useAlert();
  const request = useESimAvailabilityMutation(msisdn);
  const [invalidMessage, setInvalidMessage] = useState('');

  const onFailed = (error: unknown) => {
    const { code } = readApiError(error);
    if (code === 'otp_verification_needed') return; // the code is on its way
    if (code === 'client_locked' || code === 'too_many_requests') return showAlert('client_locked');
    const { title } = getAlertText(code);
    if (title) setInvalidMessage(title);
    else showDefaultAlert();
  };
  const sending = useSubmission(request, { onDone: () => undefined, onFailed });
  // `replace` removes the code entry from the way back, so a later `goBack` cannot land on a used
  // code.
  const check = useSubmission(request, {
    onDone: ({ available }) =>
      available ? navigation.replace('EsimPeselCheckView') : navigation.navigate('ESimErrorView'),
    onFailed,
  });

  const send = () => sending.submit({ processType });
  // The effect event lets the effect run once on mount with an empty dependency list and still
  // call the current `send`.
  const sendFirst = useEffectEvent(send);
  useEffect(() => sendFirst(), []);

  return {
    msisdn,
    invalidMessage,
    isChecking: check.isSubmitting,
    isLoading: sending.isSubmitting || check.isSubmitting,
    resendOtp: send,
    // Each call clears the old message, but five digits, for example, send nothing; only exactly
    // six do.
    validateAndNavigate: (code: string) => {
      setInvalidMessage('');
      if (code.length === ESIM_OTP_LENGTH) check.submit({ processType, otp: code });
    },
  };
}

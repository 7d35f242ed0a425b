import { useState } from 'react';

import { readApiError } from '@/core/api';
import { selectSsoContactType, useAppSelector } from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useOnboardingActor } from '@/shell/machines';

import { useCodeConfirmation } from './useCodeConfirmation';
import { useCodeSending } from './useCodeSending';

export const SSO_OTP_LENGTH = 6;

/** The one-time code that adds a number or an agreement to the account. */
export function useOtpSso() {
  const [, send] = useOnboardingActor();
  const { showAlert, showDefaultAlert, getAlertText } = useAlert();
  const contact = useAppSelector(selectSsoContactType);
  const { resending } = useCodeSending();
  const [invalidMessage, setInvalidMessage] = useState('');

  const renewal = useSubmission(resending, {
    onDone: () => setInvalidMessage(''),
    onFailed: (error) =>
      readApiError(error).code === 'client_locked' ? showAlert('client_locked') : showDefaultAlert(),
  });

  const onRefused = (error: unknown) => {
    const { title } = getAlertText(readApiError(error).code);
    if (title) setInvalidMessage(title);
    else showDefaultAlert();
  };

  const confirmation = useSubmission(useCodeConfirmation(), {
    holds: true,
    onDone: () => send('Success'),
    onFailed: onRefused,
  });

  return {
    contact,
    invalidMessage,
    isLoading: confirmation.isSubmitting || renewal.isSubmitting,
    validateAndNavigate: (otp: string) => {
      if (otp.length !== SSO_OTP_LENGTH) return;
      setInvalidMessage('');
      confirmation.submit(otp);
    },
    resendOtp: () => renewal.submit(contact?.type ?? 'sms'),
  };
}

/*
 * Checks and submits a one-time code, and asks for a new one. An accepted code sends `Success` to
 * the onboarding flow; a refused one becomes a message for the field or an alert. Confirming and
 * resending are separate operations whose pending states are joined into one loading flag.
 */
import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { readApiError } from '@/core/api';
import { CLIENT_LOCKED } from '@/core/format';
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
  const { mutate, isPending } = useMutation({ mutationFn: useCodeConfirmation() });
  const { resendCode } = useCodeSending();
  const [invalidMessage, setInvalidMessage] = useState('');

  // Without a saved contact the new code is asked for by text message. A fresh code clears the old
  // refusal.
  const renewal = useSubmission(() => resendCode(contact?.type ?? 'sms'), {
    onDone: () => setInvalidMessage(''),
    onFailed: (error) =>
      readApiError(error).code === CLIENT_LOCKED ? showAlert(CLIENT_LOCKED) : showDefaultAlert(),
  });

  // A refusal with a known title is shown at the field. An unknown or missing code has no title,
  // so the default alert steps in.
  const onRefused = (error: unknown) => {
    const { title } = getAlertText(readApiError(error).code ?? '');
    if (title) setInvalidMessage(title);
    else showDefaultAlert();
  };

  return {
    contact,
    invalidMessage,
    isLoading: isPending || renewal.isSubmitting,
    validateAndNavigate: (otp: string) => {
      // A code can be handed in while the last one is still being checked; that one is dropped, as
      // is any code that is not six characters long.
      if (otp.length !== SSO_OTP_LENGTH || isPending) return;
      setInvalidMessage('');
      mutate(otp, { onSuccess: () => send('Success'), onError: onRefused });
    },
    resendOtp: renewal.submit,
  };
}

/*
 * Checks the mailed code, asks for a new mail on demand, and tells the login machine when the code
 * holds. The accepted code is kept in the store, where the password step reads it to send it along
 * with the change. Checking and resending are separate submissions that share one loading flag.
 * Refusals become either a message kept in local state or an alert, depending on the error code.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { isOutcomeUnknown, readApiError } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import {
  saveOtp,
  selectForgotPasswordContext,
  selectForgotPasswordEmail,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';

import { useOtpCodeMutation, useSSOForgotPasswordSendEmailMutation } from './api';

export const RESET_CODE_LENGTH = 4;

/** The code that proves whose password it is. */
export function useResetCode() {
  const { t } = useTranslation('ForgotPasswordView');
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  const { showAlert, showDefaultAlert, showNoAnswer, getAlertText } = useAlert();
  const context = useAppSelector(selectForgotPasswordContext);
  const email = useAppSelector(selectForgotPasswordEmail);
  const [invalidMessage, setInvalidMessage] = useState<string>();

  // An empty text stands for no code, here and in the return to the login form.
  const forgetCode = () => dispatch(saveOtp({ otpCode: '' }));

  const refuse = (error: unknown) => {
    // The code in the mail still holds.
    if (isOutcomeUnknown(error)) return showNoAnswer();
    // Reached only when the outcome is known. After a lost answer the early return above leaves
    // the stored code untouched.
    forgetCode();
    // An error without a code becomes an empty text and so ends in the default alert.
    const { code = '' } = readApiError(error);
    switch (code) {
      case 'invalid_code':
      // These two refusals set a message in place of an alert, with the alert's own title as the
      // text.
      case 'otp_invalid':
        return setInvalidMessage(getAlertText(code).title);
      case 'client_locked':
      case 'too_many_requests':
        return showAlert('client_locked');
      case 'otp_blocked':
        return showAlert(code);
      // The customer chooses how to go on: leave the reset, or go back to the email step.
      case 'otp_expired':
        return showAlert(code, [
          { text: t('Close'), onPress: () => send('Dismiss') },
          { text: t('ChangePassword'), onPress: () => send('EnterEmail') },
        ]);
      default:
        return showDefaultAlert();
    }
  };

  const verification = useSubmission(useOtpCodeMutation(), {
    // The code comes from what was submitted, not from the answer. It is saved before the event,
    // so that it is in the store when the machine moves on.
    onDone: (_answer, { otp }) => {
      dispatch(saveOtp({ otpCode: otp }));
      send('OtpValid');
    },
    onFailed: refuse,
  });
  const resending = useSubmission(useSSOForgotPasswordSendEmailMutation(), {
    onDone: () => undefined,
    onFailed: (error) => {
      if (isOutcomeUnknown(error)) showNoAnswer();
      else if (readApiError(error).code === 'otp_blocked') showAlert('otp_blocked');
      else showDefaultAlert();
    },
  });

  return {
    email,
    invalidMessage,
    isLoading: verification.isSubmitting || resending.isSubmitting,
    validateOtp: (otp: string) => {
      // With a length of 4, "123" is ignored without a message and "1234" goes on to the operator.
      if (otp.length !== RESET_CODE_LENGTH) return;
      setInvalidMessage(undefined);
      Keyboard.dismiss();
      verification.submit({ context, email, otp });
    },
    resendOtp: () => {
      // The old code is dropped before the request, so it stays dropped even when the new mail
      // fails.
      forgetCode();
      setInvalidMessage(undefined);
      resending.submit({ context, email });
    },
  };
}

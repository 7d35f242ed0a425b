/*
 * Takes the activation code of a new account and reports the outcome to the login machine. A code
 * of the right length goes one of two ways: in the login flow with a password in the store it is
 * handed to ssoLogin, otherwise the activation mutation is submitted with the account's data.
 * Refusals of the activation and of a resent email meet in refuse, which turns an error code into
 * a message, a machine event or an alert.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { isOutcomeUnknown, readApiError } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import {
  CompanyContext,
  selectAccountRegisterEmail,
  selectAccountRegisterPassword,
  selectDeviceId,
  useAppSelector,
} from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';

import { useSSOLogin } from '../account/useSSOLogin';
import { useRegisterAccountActivationEmailMutation, useRegisterAccountActivationMutation } from './api';

export const REGISTRATION_OTP_LENGTH = 4;

/** The code that activates an account. In the login flow it signs the customer in at once. */
export function useRegisterAccountOtp(isLoginFlow = false) {
  const { t } = useTranslation('RegisterAccountOtpView');
  const [, send] = useLoginActor();
  const { showAlert, showDefaultAlert, showNoAnswer } = useAlert();
  const deviceId = useAppSelector(selectDeviceId);
  const email = useAppSelector(selectAccountRegisterEmail);
  const password = useAppSelector(selectAccountRegisterPassword);
  const [message, setMessage] = useState<string>();
  const { ssoLogin, loginError, setLoginError, isLoading: isSigningIn } = useSSOLogin();
  const account = { context: CompanyContext.MRN, deviceId, email: email ?? '' };

  // Only otp_blocked does two things: it sets a message and moves the machine. An otp_invalid just
  // sets a message, and an otp_expired just sends its event.
  const refuse = (error: unknown) => {
    switch (readApiError(error).code) {
      case 'otp_invalid':
        return setMessage(t('Error.Incorrect'));
      case 'otp_blocked':
        setMessage(t('Error.TooManyAttempts'));
        return send('OtpBlocked');
      case 'otp_expired':
        return send('OtpExpired');
      default:
        return isOutcomeUnknown(error) ? showNoAnswer() : showDefaultAlert();
    }
  };

  const activation = useSubmission(useRegisterAccountActivationMutation(), {
    holds: true,
    onDone: () => send('RegistrationSuccess'),
    onFailed: (error) => {
      // ResetOtp goes out first, so the machine gets it ahead of the OtpBlocked or OtpExpired that
      // refuse may send.
      send('ResetOtp');
      // The code is good only once, and a new one is sent to no account that is active.
      if (isOutcomeUnknown(error)) showAlert('new_account_unknown');
      else refuse(error);
    },
  });
  const resending = useSubmission(useRegisterAccountActivationEmailMutation(), {
    onDone: () => undefined,
    onFailed: refuse,
  });

  return {
    email,
    invalidMessage: message ?? loginError,
    isLoading: activation.isSubmitting || resending.isSubmitting || isSigningIn,
    validateOtp: (code: string) => {
      if (code.length !== REGISTRATION_OTP_LENGTH || !email) return;
      setMessage(undefined);
      Keyboard.dismiss();
      // A login flow without a password in the store still activates the account, but through the
      // mutation.
      if (isLoginFlow && password) void ssoLogin(undefined, { username: email, password }, code);
      else activation.submit({ ...account, activationCode: code });
    },
    onEmailPress: () => {
      setMessage(undefined);
      // invalidMessage falls back to loginError, so clearing the message alone could bring an
      // older sign-in error back into view.
      setLoginError();
      if (email) resending.submit(account);
    },
  };
}

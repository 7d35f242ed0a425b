import { useState } from 'react';
import { Keyboard } from 'react-native';

import {
  readApiError,
  useRegisterAccountActivationEmailMutation,
  useRegisterAccountActivationMutation,
} from '@/core/api';
import { useTranslation } from '@/core/i18n';
import {
  CompanyContext,
  selectAccountRegisterEmail,
  selectAccountRegisterPassword,
  selectDeviceId,
  useAppSelector,
} from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { useLoginActor } from '@/shell/machines';

import { useSSOLogin } from '../hooks/useSSOLogin';

export const REGISTRATION_OTP_LENGTH = 4;

/** The code that activates an account. In the login flow it signs the customer in at once. */
export function useRegisterAccountOtp(isLoginFlow = false) {
  const { t } = useTranslation('RegisterAccountOtpView');
  const [, send] = useLoginActor();
  const { showDefaultAlert } = useAlert();
  const deviceId = useAppSelector(selectDeviceId);
  const email = useAppSelector(selectAccountRegisterEmail);
  const password = useAppSelector(selectAccountRegisterPassword);
  const [message, setMessage] = useState<string>();
  const { ssoLogin, loginError, isLoading: isSigningIn } = useSSOLogin();
  const activation = useRegisterAccountActivationMutation();
  const resending = useRegisterAccountActivationEmailMutation();
  const isLoading = activation.isLoading || resending.isLoading || isSigningIn;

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
        return showDefaultAlert();
    }
  };

  const activate = (activationCode: string, to: string) =>
    activation.mutate(
      { context: CompanyContext.MRN, activationCode, deviceId, email: to },
      {
        onSuccess: () => send('RegistrationSuccess'),
        onError: (error) => {
          send('ResetOtp');
          refuse(error);
        },
      },
    );

  return {
    email,
    invalidMessage: message ?? loginError,
    isLoading,
    validateOtp: (code: string) => {
      if (code.length !== REGISTRATION_OTP_LENGTH || !email || isLoading) return;
      setMessage(undefined);
      Keyboard.dismiss();
      if (isLoginFlow && password) void ssoLogin(undefined, { username: email, password }, code);
      else activate(code, email);
    },
    onEmailPress: () => {
      if (email) resending.mutate({ context: CompanyContext.MRN, deviceId, email }, { onError: refuse });
    },
  };
}

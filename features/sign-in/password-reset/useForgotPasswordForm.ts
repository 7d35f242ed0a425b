import { useEffect, useState } from 'react';

import { readApiError, useSSOForgotPasswordSendEmailMutation } from '@/core/api';
import {
  CompanyContext,
  saveContext,
  saveEmail,
  selectForgotPasswordContext,
  selectForgotPasswordEmail,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { CommonRegexps } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';

type EmailProblem = 'malformed' | 'unknown';

/** The address that gets the code for a new password. */
export function useForgotPasswordForm(initialEmail = '') {
  const dispatch = useAppDispatch();
  const [state, send] = useLoginActor();
  const { showAlert, showDefaultAlert } = useAlert();
  const email = useAppSelector(selectForgotPasswordEmail);
  const context = useAppSelector(selectForgotPasswordContext);
  const [problem, setProblem] = useState<EmailProblem>();
  const { mutate, isLoading } = useSSOForgotPasswordSendEmailMutation();

  // An earlier link may have been about an account of the other company; the login form's are the mobile operator's.
  const comesFromLogin = state.history?.matches('SSOLoginView') ?? false;
  useEffect(() => {
    if (comesFromLogin) dispatch(saveContext({ context: CompanyContext.MRN }));
  }, [comesFromLogin, dispatch]);

  useEffect(() => {
    if (initialEmail) dispatch(saveEmail({ email: initialEmail }));
  }, [initialEmail, dispatch]);

  const fail = (error: unknown) => {
    const { code, status } = readApiError(error);
    if (code === 'otp_blocked') showAlert(code);
    else if (status === 404) setProblem('unknown');
    else showDefaultAlert();
  };

  return {
    email,
    problem,
    isLoading,
    onEmailChange: (text: string) => {
      dispatch(saveEmail({ email: text }));
      setProblem(undefined);
    },
    sendEmail: () => {
      // A suggestion of the keyboard brings a blank along.
      const address = email.trim();
      if (isLoading) return;
      if (!CommonRegexps.EMAIL_REGEXP.test(address)) return setProblem('malformed');
      mutate({ context, email: address }, { onSuccess: () => send('EmailSent'), onError: fail });
    },
  };
}

import { useEffect, useState } from 'react';

import { readApiError } from '@/core/api';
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
import { CommonRegexps, useSubmission } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';

import { useSSOForgotPasswordSendEmailMutation } from './api';

type EmailProblem = 'malformed' | 'unknown';

/** The address that gets the code for a new password. */
export function useForgotPasswordForm(initialEmail = '') {
  const dispatch = useAppDispatch();
  const [state, send] = useLoginActor();
  const { showAlert, showDefaultAlert } = useAlert();
  const email = useAppSelector(selectForgotPasswordEmail);
  const context = useAppSelector(selectForgotPasswordContext);
  const [problem, setProblem] = useState<EmailProblem>();

  // Whoever comes back to this step has corrected the address here. An earlier link may have been about an account of the
  // other company; the login form's are the mobile operator's.
  const comesFromLogin = state.history?.matches('SSOLoginView') ?? false;
  useEffect(() => {
    if (!comesFromLogin) return;
    dispatch(saveContext({ context: CompanyContext.MRN }));
    if (initialEmail) dispatch(saveEmail({ email: initialEmail }));
  }, [comesFromLogin, initialEmail, dispatch]);

  const fail = (error: unknown) => {
    const { code, status } = readApiError(error);
    if (code === 'otp_blocked') showAlert(code);
    else if (status === 404) setProblem('unknown');
    else showDefaultAlert();
  };

  // A suggestion of the keyboard brings a blank along.
  const address = email.trim();
  const { submit, isSubmitting } = useSubmission(useSSOForgotPasswordSendEmailMutation(), {
    onDone: () => send('EmailSent'),
    onFailed: fail,
  });

  return {
    email,
    problem,
    isLoading: isSubmitting,
    onEmailChange: (text: string) => {
      dispatch(saveEmail({ email: text }));
      setProblem(undefined);
    },
    sendEmail: () => {
      if (CommonRegexps.EMAIL_REGEXP.test(address)) submit({ context, email: address });
      else setProblem('malformed');
    },
  };
}

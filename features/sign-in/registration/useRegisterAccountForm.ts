/*
 * Keeps the two fields and their problems, and takes a press of the button through two rounds of
 * checks. The first is local, for the password rules and the form of the address; only when both
 * pass does `submit` ask the operator about address and strength. The outcome then becomes a
 * message, or the account goes to the store and the login machine moves on.
 */
import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import {
  CompanyContext,
  saveAccountRegisterCredentials,
  selectDeviceId,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { announce } from '@/platform/accessibility';
import { useAlert } from '@/shell/alerts';
import { CommonRegexps, useSubmission } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';
import { announceLater } from '@/ui-kit';

import { readRulesAloud, readUnmetRules } from '../new-password/passwordRules';
import { usePasswordStrengthCheck } from '../new-password/usePasswordStrengthCheck';
import { useEmailAvailabilityMutation } from './api';

type EmailProblem = 'malformed' | 'taken';

/** Address and password of a new account, checked here and then by the operator. */
export function useRegisterAccountForm() {
  const { t } = useTranslation('RegisterAccountView');
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  const { showDefaultAlert } = useAlert();
  const deviceId = useAppSelector(selectDeviceId);
  const [fields, setFields] = useState({ email: '', password: '' });
  const [emailProblem, setEmailProblem] = useState<EmailProblem>();
  const [passwordError, setPasswordError] = useState<string>();
  const { key, run: checkEmail } = useEmailAvailabilityMutation();
  const isStrong = usePasswordStrengthCheck();

  // What is sent has no blanks around it: the login form sends none either.
  const email = fields.email.trim();
  const password = fields.password.trim();

  const { submit, isSubmitting } = useSubmission(
    {
      key,
      // Works on the account it is given and not on `fields`, so typing during the request cannot
      // change what is checked or, in `onDone`, stored.
      run: async (account: { email: string; password: string }) => {
        const { available } = await checkEmail({
          email: account.email,
          context: CompanyContext.MRN,
          deviceId,
        });
        // Ends the run before the password is sent: its strength is not asked for while the
        // address is refused.
        if (!available) return 'taken';
        return (await isStrong(account.password, CompanyContext.MRN)) ? 'free' : 'weak';
      },
    },
    {
      onDone: (outcome, account) => {
        if (outcome === 'taken') {
          setEmailProblem(outcome);
          const spoken = [t('EmailAvailabilityError'), t('EmailAvailabilityError.RemindPassword')];
          return announce(spoken.join('\n'), { queue: true });
        }
        if (outcome === 'weak') return setPasswordError(t('PasswordWeakError'));
        // Stored before the event is sent, so the credentials are there for whatever the machine
        // opens next.
        dispatch(saveAccountRegisterCredentials(account));
        send('RegistrationValidationSuccess');
      },
      onFailed: (error) => {
        console.info('Confirm registration exception', error);
        showDefaultAlert();
      },
    },
  );

  /** A message speaks when it appears; one that stays would leave the next press without an answer. */
  const speakAgain = () => {
    // These tests see the values of the last render, not those just set. On the first press with a
    // malformed address `emailProblem` is still undefined and nothing is said here; a second press
    // finds 'malformed' and speaks.
    if (emailProblem === 'malformed') announceLater(t('InvalidEmailError'));
    // Starts a second later, so that with two problems the rules do not begin together with the
    // message about the address.
    if (passwordError) setTimeout(() => announceLater(readRulesAloud(password, t)), 1000);
  };

  return {
    password: fields.password,
    emailProblem,
    passwordError,
    isLoading: isSubmitting,
    onEmailChange: (text: string) => {
      setFields((before) => ({ ...before, email: text }));
      // Clears this field's problem only; a message about the password stays until that is edited.
      setEmailProblem(undefined);
    },
    onPasswordChange: (text: string) => {
      setFields((before) => ({ ...before, password: text }));
      setPasswordError(undefined);
    },
    onConfirm: () => {
      // Both fields are tested before anything is decided, so one press can mark both.
      const unmet = readUnmetRules(password, t);
      const isMalformed = !CommonRegexps.EMAIL_REGEXP.test(email);
      if (unmet) setPasswordError(unmet);
      if (isMalformed) setEmailProblem('malformed');
      if (unmet || isMalformed) speakAgain();
      else submit({ email, password });
    },
  };
}

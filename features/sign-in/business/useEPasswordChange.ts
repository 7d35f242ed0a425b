/*
 * Holds the state behind the e-password form and sends the change. The number lives in the store
 * as a temporary credential, next to the old secret. A press runs the checks, then the submission
 * encrypts both secrets and sends them, and its outcome becomes an event for the login machine or
 * a notice of a lost answer.
 */
import { useState } from 'react';

import { isOutcomeUnknown } from '@/core/api';
import { usePasswordEncryption } from '@/core/crypto';
import { formatMsisdnWithPrefix, isEmpty, validateEPassword, validatePhoneNumber } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import {
  selectTempLogin,
  selectTempPassword,
  setTempCredentials,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useInputConfirmation, useSubmission } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';

import { useLostAnswer } from '../new-password/useLostAnswer';
import { useEPasswordChangeMutation, type PasswordChange } from './api';

/**
 * Empty text passes, so that the field shows no error before anything is typed. The check before
 * submitting therefore calls validateEPassword itself.
 */
const ePasswordValidator = (password: string) => isEmpty(password) || validateEPassword(password) === null;

/** A new e-password in place of the secret that a business has just signed in with. */
export function useEPasswordChange() {
  const { t } = useTranslation('EPasswordSetupView');
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  const login = useAppSelector(selectTempLogin) ?? '';
  const password = useAppSelector(selectTempPassword);
  const [loginError, setLoginError] = useState<string>();
  const [isAsked, setAsked] = useState(false);
  const confirmation = useInputConfirmation(undefined, undefined, ePasswordValidator);
  const encrypt = usePasswordEncryption();
  const tellLostAnswer = useLostAnswer();
  const { key, run: change } = useEPasswordChangeMutation(formatMsisdnWithPrefix(login.trim()));
  const next = confirmation.baseInputValue.trim();

  const { submit, isSubmitting } = useSubmission(
    {
      key,
      // Encryption happens here, not before submit, so that onDone still receives the readable
      // password.
      run: async (passwords: PasswordChange) =>
        change({ old: await encrypt(passwords.old), new: await encrypt(passwords.new) }),
    },
    {
      holds: true,
      onDone: (_answer, passwords) => {
        // The next sign-in takes its secret from the store, so the new one must replace the old
        // before the event leads on.
        dispatch(setTempCredentials({ username: login.trim(), password: passwords.new }));
        send('EPasswordSetupSuccess');
      },
      // With an unknown outcome the password may have changed already, so it is not reported as an
      // error.
      onFailed: (error) => (isOutcomeUnknown(error) ? tellLostAnswer() : send('EPasswordSetupError')),
    },
  );

  return {
    login,
    loginError,
    /** An empty field is no mistake until the customer asks for the change. */
    passwordConfirmation:
      isAsked && !next ? { ...confirmation, baseInputError: 'regexp_incorrect' as const } : confirmation,
    isLoading: isSubmitting,
    onLoginChange: (username: string) => {
      setLoginError(undefined);
      // Keeps the old secret: the change still needs it after the number is corrected.
      dispatch(setTempCredentials({ username, password }));
    },
    changeEPassword: () => {
      // A truthy answer means that the number is wrong.
      const isNumberWrong = validatePhoneNumber(login);
      // Whoever has typed the same twice may have changed only the second since.
      const isConfirmed =
        confirmation.validateConfirmationInput() && next === confirmation.confirmationInputValue.trim();
      // The errors are set before the decision to submit, so a wrong number and a wrong password
      // show after the same press.
      setAsked(true);
      setLoginError(isNumberWrong ? t('Login.Incorrect') : undefined);
      confirmation.onBaseInputBlur();
      if (!isConfirmed) confirmation.onConfirmationInputBlur();
      if (!isNumberWrong && isConfirmed && validateEPassword(next) === null) {
        submit({ old: password ?? '', new: next });
      }
    },
  };
}

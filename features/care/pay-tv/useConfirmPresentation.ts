/*
 * Holds the login form of the pay-TV setup and turns it into a submission. Each edit goes through
 * `change`, which stores the value and clears that field's error; `onAccept` checks the whole form
 * and hands the trimmed values to `submit` when nothing is wrong. The submission encrypts the
 * password, links the account, and then either moves the setup flow on or shows an alert.
 */
import { useState } from 'react';

import { readApiError } from '@/core/api';
import { usePasswordEncryption } from '@/core/crypto';
import { useTranslation } from '@/core/i18n';
import { useAlert } from '@/shell/alerts';
import { CommonRegexps, useSubmission } from '@/shell/forms';
import { announceLater } from '@/ui-kit';

import { useFindConsentChange, useSevraBoxClientMutation } from './api';
import { sevraboxAlerts } from './sevraboxAlerts';
import { useSevraboxSetupDataActor } from './useSevraboxSetupDataActor';

interface FormErrors {
  loginError?: string;
  passwordError?: string;
  checkboxError?: string;
}

/** The customer's pay-TV account and the consent to show what it holds. */
export function useConfirmPresentation() {
  const { t } = useTranslation('ConfirmPresentationDataView');
  const [, send] = useSevraboxSetupDataActor();
  const { showAlert, showDefaultAlert } = useAlert();
  const [fields, setFields] = useState({ login: '', password: '', checked: false });
  const [errors, setErrors] = useState<FormErrors>({});
  const link = useSevraBoxClientMutation();
  const encrypt = usePasswordEncryption();
  // What is checked and sent is trimmed, while `fields` keeps the text as typed. A password of
  // spaces alone therefore counts as empty.
  const email = fields.login.trim();
  const password = fields.password.trim();

  const { submit, isSubmitting } = useSubmission(
    {
      key: link.key,
      // The encrypted password stands after the spread, so it replaces the typed one in what
      // `link.run` receives.
      run: async (given: { email: string; password: string }) =>
        link.run({ ...given, password: await encrypt(given.password) }),
    },
    {
      ifUnknown: { find: useFindConsentChange('given') },
      onDone: () => send([{ type: 'ConsentType', consentType: 'enabled' }, 'Next']),
      onFailed: (error) => {
        const { code } = readApiError(error);
        // A code needs its own entry in `sevraboxAlerts` to get a specific alert; an error with
        // another code, or none, gets the default one.
        if (code && sevraboxAlerts[code]) showAlert(code, [{ text: t('AlertAccept') }], sevraboxAlerts);
        else showDefaultAlert();
      },
    },
  );

  // Both setters work on the previous state, so two changes before the next render do not undo
  // each other.
  const change = (changed: Partial<typeof fields>, error: keyof FormErrors) => {
    setFields((before) => ({ ...before, ...changed }));
    setErrors((before) => ({ ...before, [error]: undefined }));
  };

  return {
    ...errors,
    checked: fields.checked,
    isSubmitting,
    onLoginChange: (login: string) => change({ login }, 'loginError'),
    onPasswordChange: (password: string) => change({ password }, 'passwordError'),
    onPressCheckBox: (checked: boolean) => change({ checked }, 'checkboxError'),
    /** Sends the form; false when something in it is wrong. */
    onAccept: () => {
      const found: FormErrors = {
        loginError: CommonRegexps.EMAIL_REGEXP.test(email) ? undefined : t('Login.Incorrect'),
        passwordError: password ? undefined : t('Password.Empty'),
        checkboxError: fields.checked ? undefined : t('CheckboxErrorMessage'),
      };
      setErrors(found);
      const messages = Object.values(found).filter(Boolean);
      if (messages.length > 0) announceLater(messages.join('. '));
      else submit({ email, password });
      // True means that the form was handed over, not that it succeeded: the outcome comes later
      // through `onDone` or `onFailed`.
      return messages.length === 0;
    },
  };
}

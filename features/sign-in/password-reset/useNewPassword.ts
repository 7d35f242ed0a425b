/*
 * Carries a typed password through the local rules, a strength check, encryption and the change
 * request, and boils the result down to one outcome. The save handler checks the trimmed text
 * first, and text with no unmet rule is submitted together with the reset's context, email, code
 * and device from the store. The submission then ends in a field error, the lost-answer notice or
 * an event for the login machine. A strength check or encryption that rejects yields no outcome
 * and is left to the failure handler.
 */
import { useState } from 'react';

import { isOutcomeUnknown } from '@/core/api';
import { usePasswordEncryption } from '@/core/crypto';
import { useTranslation } from '@/core/i18n';
import {
  selectDeviceId,
  selectForgotPasswordContext,
  selectForgotPasswordEmail,
  selectForgotPasswordOtp,
  useAppSelector,
} from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';

import { readUnmetRules } from '../new-password/passwordRules';
import { useLostAnswer } from '../new-password/useLostAnswer';
import { usePasswordStrengthCheck } from '../new-password/usePasswordStrengthCheck';
import { useSSOForgotPasswordMutation, type NewPassword } from './api';

/** The new password, from the typed text to the operator's word that it holds. */
export function useNewPassword() {
  const { t } = useTranslation('ForgotPasswordView');
  const [, send] = useLoginActor();
  const { showDefaultAlert } = useAlert();
  const [password, setPassword] = useState('');
  const [passwordError, setPasswordError] = useState<string>();

  const context = useAppSelector(selectForgotPasswordContext);
  const email = useAppSelector(selectForgotPasswordEmail);
  const otp = useAppSelector(selectForgotPasswordOtp);
  const deviceId = useAppSelector(selectDeviceId);
  const encrypt = usePasswordEncryption();
  const isStrong = usePasswordStrengthCheck();
  const tellLostAnswer = useLostAnswer();
  const { key, run: change } = useSSOForgotPasswordMutation();

  // The login form sends passwords without blanks around them.
  const chosen = password.trim();

  const { submit, isSubmitting } = useSubmission(
    {
      key,
      run: async (next: NewPassword) => {
        // The strength check takes the plain text, so it runs before the encryption. A weak
        // password ends here, and no change is requested.
        if (!(await isStrong(next.password, next.context))) return 'weak';
        const encrypted = await encrypt(next.password);
        // Both handlers return a value, so a refused change resolves as an outcome instead of
        // rejecting. An unknown one stays apart from a failure, because the password may already
        // have changed.
        return change({ ...next, password: encrypted }).then(
          () => 'PasswordChangeSuccessful' as const,
          (error: unknown) => (isOutcomeUnknown(error) ? 'unknown' : ('PasswordChangeFailure' as const)),
        );
      },
    },
    {
      holds: true,
      onDone: (outcome) => {
        // No event goes out for a weak password: the customer stays on the form and can type
        // another.
        if (outcome === 'weak') setPasswordError(t('PasswordWeakError'));
        else if (outcome === 'unknown') tellLostAnswer();
        else send(outcome);
      },
      onFailed: (error) => {
        console.info('The new password could not be checked:', error);
        showDefaultAlert();
      },
    },
  );

  return {
    password,
    passwordError,
    isLoading: isSubmitting,
    onPasswordChange: (text: string) => {
      setPassword(text);
      // The error spoke of the former text, so an edit takes it away.
      setPasswordError(undefined);
    },
    saveNewPassword: () => {
      const unmet = readUnmetRules(chosen, t);
      // Set even when no rule is unmet: undefined then clears an older message before the request
      // starts.
      setPasswordError(unmet);
      if (!unmet) submit({ context, deviceId, email, otp, password: chosen });
    },
  };
}

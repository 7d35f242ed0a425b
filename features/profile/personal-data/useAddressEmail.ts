/*
 * Runs the e-mail form in two steps and sends the change. The first good save only asks for the
 * address again, the second one submits it. The outcome goes to the machine as an event when
 * another screen must follow, and otherwise becomes an alert over the form.
 */
import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import { useAlert } from '@/shell/alerts';
import { CommonRegexps, useSubmission } from '@/shell/forms';

import { useSubscriptionEmailMutation } from './api';
import { codeOf, useChangeRefusal } from './useChangeRefusal';
import { usePersonalDataActor } from './usePersonalDataActor';

/** A new contact e-mail, typed twice: the second field comes when the first one is good. */
export function useAddressEmail() {
  const { t } = useTranslation('ContactInformationView');
  const [{ context }, send] = usePersonalDataActor();
  const tellRefusal = useChangeRefusal(context.account);
  const { showDefaultAlert } = useAlert();
  // Read once, when the form mounts. Later changes of the context do not overwrite what is typed.
  const [email, setEmail] = useState(context.email ?? '');
  const [confirmation, setConfirmation] = useState('');
  const [isConfirming, setConfirming] = useState(false);
  const [isChecked, setChecked] = useState(false);

  const change = useSubscriptionEmailMutation(context.account?.billAccountCode);
  const { submit, isSubmitting } = useSubmission(change, {
    onDone: () => send('ModificationSuccess'),
    onFailed: (error, { email: sent }) => {
      // A demand for a code is the expected next step and not a failure. The address is taken from
      // the request, so the code screen gets exactly what was sent.
      if (codeOf(error) === 'otp_verification_needed') send({ type: 'OtpVerificationRequired', email: sent });
      else if (!tellRefusal(error)) showDefaultAlert();
    },
  });

  const emailError = !email
    ? t('EmailEmptyError')
    : CommonRegexps.EMAIL_REGEXP.test(email)
      ? undefined
      : t('EmailError');
  const confirmationError = !confirmation
    ? t('EmailEmptyError')
    : confirmation.toLowerCase() === email.toLowerCase()
      ? undefined
      : t('EmailConfirmError');

  return {
    email,
    // Trimmed on each change, so a pasted blank neither breaks the format check nor gets sent.
    setEmail: (text: string) => setEmail(text.trim()),
    emailError: isChecked ? emailError : undefined,
    confirmation,
    setConfirmation: (text: string) => setConfirmation(text.trim()),
    confirmationError: isChecked ? confirmationError : undefined,
    isConfirming,
    isSaving: isSubmitting,
    save: () => {
      setChecked(true);
      // Checked in both steps, since the first field can still be changed while the second one is
      // shown.
      if (emailError) return;
      if (!isConfirming) {
        setConfirming(true);
        // Otherwise the new, still empty confirmation would show its error at once.
        setChecked(false);
      } else if (!confirmationError) submit({ email });
    },
  };
}

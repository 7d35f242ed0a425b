import { useState } from 'react';
import { Keyboard } from 'react-native';

import { selectLoggedIn, useAppSelector } from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useLoginActor, useOnboardingActor } from '@/shell/machines';

import { useZorvoCodeChange, useZorvoCodeReset } from './useNewZorvoCode';

export const zorvoCodeLength = 5;

/** A new customer code, typed twice. Both flows that ask for one keep the first entry in their machine. */
export function useZorvoCodeSso() {
  const loggedIn = useAppSelector(selectLoggedIn);
  const [login, sendToLogin] = useLoginActor();
  const [onboarding, sendToOnboarding] = useOnboardingActor();
  const { showDefaultAlert } = useAlert();
  const [isInvalid, setInvalid] = useState(false);
  const change = useZorvoCodeChange();
  const reset = useZorvoCodeReset();

  // An entry of an earlier round may still lie there: only the confirming state compares.
  const [isConfirming, expected] = loggedIn
    ? [onboarding.matches('SSOAuthorizationProcess.SSOZorvoCodeView.Confirmation'), onboarding.context.zk5]
    : [login.matches('SSOZorvoCodeView.Confirmation'), login.context.zk5];

  const newCode = loggedIn ? reset : change;
  const { submit, isSubmitting } = useSubmission(newCode, {
    holds: true,
    onDone: newCode.leadOn,
    onFailed: showDefaultAlert,
  });

  return {
    isConfirming,
    isInvalid,
    isSubmitting,
    validateAndNavigate: (code: string) => {
      if (code.length !== zorvoCodeLength) return;
      setInvalid(false);
      Keyboard.dismiss();
      if (!isConfirming) (loggedIn ? sendToOnboarding : sendToLogin)({ type: 'SetInitialCode', zk5: code });
      else if (code === expected) submit(code);
      // The entry shows its message only when the last one has gone.
      else requestAnimationFrame(() => setInvalid(true));
    },
  };
}

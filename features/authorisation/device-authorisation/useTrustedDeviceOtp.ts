import { useState } from 'react';

import { isOutcomeUnknown, readApiError } from '@/core/api';
import { TrustedDeviceAuthType } from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useOnboardingActor } from '@/shell/machines';

import { useCodeRequests, useProof } from './useCodeRequests';
import { isLockedOut } from './useCommonTrustedDevice';
import { useProofCheck } from './useProofCheck';

export const DEFAULT_OTP_LENGTH = 4;

/** Proves with a code that the contact is the customer's. */
export function useTrustedDeviceOtp() {
  const [, send] = useOnboardingActor();
  const { showAlert, getAlertText } = useAlert();
  const proof = useProof();
  const requests = useCodeRequests();
  const [invalidMessage, setInvalidMessage] = useState<string>();
  const [accountBlocked, setAccountBlocked] = useState(false);

  const onRefused = (error: unknown) => {
    const { code: errorCode } = readApiError(error);
    console.info(`errorCode: ${errorCode}`);
    switch (errorCode) {
      case 'otp_verification_needed':
        return; // another code is on its way
      case 'client_locked':
        return showAlert(errorCode);
      case 'invalid_code':
      case 'otp_invalid':
        return setInvalidMessage(getAlertText(errorCode).title);
      case 'otp_blocked':
        return setAccountBlocked(true);
      default:
        send('Error');
    }
  };

  /** The last code may still do: the customer stays, and hears that no other one comes. */
  const onNoNewCode = (error: unknown) =>
    showAlert(isLockedOut(readApiError(error).code) ? 'client_locked' : undefined);

  const isContactChange = proof.of === TrustedDeviceAuthType.TWO_STEP_VERIFICATION;
  const confirmation = useSubmission(requests.confirmation, {
    holds: true,
    // After a sign-in, the way on from a failure asks once more.
    ifUnknown: { find: useProofCheck(), place: isContactChange ? 'security' : undefined },
    onDone: () => send('Success'),
    onFailed: onRefused,
  });
  const renewal = useSubmission(requests.renewal, {
    // The first contact may be taken without a code after all.
    onDone: () => proof.of === TrustedDeviceAuthType.FIRST_AUTHORIZATION && send('Success'),
    onFailed: (error) => (isContactChange || isOutcomeUnknown(error) ? onNoNewCode(error) : onRefused(error)),
  });

  return {
    invalidMessage,
    accountBlocked,
    isConfirming: confirmation.isSubmitting,
    isLoading: confirmation.isSubmitting || renewal.isSubmitting,
    validateAndNavigate: (code: string) => {
      if (code.length !== DEFAULT_OTP_LENGTH || accountBlocked) return;
      setInvalidMessage(undefined);
      confirmation.submit({ ...proof, otp: code });
    },
    resendOtp: () => renewal.submit(proof),
  };
}

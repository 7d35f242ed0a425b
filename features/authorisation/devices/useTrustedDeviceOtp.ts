/*
 * Confirms a typed code or asks for another, using the pair of requests that useCodeRequests picks
 * for the case. Success moves the onboarding machine on; a refusal is sorted by its error code
 * into a message at the field, an alert, a block or an Error event. The message and the block are
 * local state.
 */
import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { readApiError } from '@/core/api';
import { CLIENT_LOCKED } from '@/core/format';
import {
  INVALID_CODE,
  OTP_BLOCKED,
  OTP_INVALID,
  OTP_VERIFICATION_NEEDED,
  selectTrustedDeviceAuthType,
  TrustedDeviceAuthType,
  useAppSelector,
} from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { useOnboardingActor } from '@/shell/machines';

import { useCodeRequests } from './useCodeRequests';
import { isLockedOut } from './useCommonTrustedDevice';

/**
 * Sets both the number of input boxes and the length that a code must have to be sent.
 */
export const DEFAULT_OTP_LENGTH = 4;

/** Proves with a code that the contact is the customer's. */
export function useTrustedDeviceOtp() {
  const [, send] = useOnboardingActor();
  const { showAlert, getAlertText } = useAlert();
  const authType = useAppSelector(selectTrustedDeviceAuthType);
  const requests = useCodeRequests();
  const confirmation = useMutation({ mutationFn: requests.confirm });
  const renewal = useMutation({ mutationFn: requests.resend });
  const [invalidMessage, setInvalidMessage] = useState<string>();
  const [accountBlocked, setAccountBlocked] = useState(false);

  // Serves confirmations in each case, and renewals except in a contact change.
  const onRefused = (error: unknown) => {
    const { code } = readApiError(error);
    console.info(`errorCode: ${code}`);
    switch (code) {
      case OTP_VERIFICATION_NEEDED:
        return; // another code is on its way
      case CLIENT_LOCKED:
        return showAlert(code);
      case INVALID_CODE:
      case OTP_INVALID:
        // A wrong code keeps the customer on the screen, with the alert's title as the message at
        // the field.
        return setInvalidMessage(getAlertText(code).title);
      case OTP_BLOCKED:
        // Nothing in this hook lifts the block again; while it stands, codes are dropped before
        // any request.
        return setAccountBlocked(true);
      default:
        // Also reached when the error carries no known code.
        send('Error');
    }
  };

  /** The last code may still do: the customer stays, and hears that no other one comes. */
  const onChangeRefused = (error: unknown) =>
    showAlert(isLockedOut(readApiError(error).code) ? CLIENT_LOCKED : undefined);

  return {
    invalidMessage,
    accountBlocked,
    isConfirming: confirmation.isPending,
    isLoading: confirmation.isPending || renewal.isPending,
    validateAndNavigate: (code: string) => {
      // The input and the SMS hook can both deliver a code, so a second one is dropped while the
      // first is being confirmed. A code of three characters is dropped too, without a message.
      if (code.length !== DEFAULT_OTP_LENGTH || confirmation.isPending || accountBlocked) return;
      // Takes away the message about the previous code before the new one is judged.
      setInvalidMessage(undefined);
      confirmation.mutate(code, { onSuccess: () => send('Success'), onError: onRefused });
    },
    // A failed renewal in a contact change only raises an alert, while in the other cases it is
    // sorted like a refused code. Success moves on only for a first contact; otherwise the
    // customer waits here for the code.
    resendOtp: () =>
      renewal.mutate(undefined, {
        // The first contact may be taken without a code after all.
        onSuccess: () => authType === TrustedDeviceAuthType.FIRST_AUTHORIZATION && send('Success'),
        onError: authType === TrustedDeviceAuthType.TWO_STEP_VERIFICATION ? onChangeRefused : onRefused,
      }),
  };
}

/*
 * Proves a telephone number to the operator and turns the answer into the next event of the
 * onboarding flow. A press validates the form, tells the flow, and submits the secret;
 * `verifyNumber` makes the requests and `goOn` acts on the status. On `success` the number is
 * added within the same submission, while the other known statuses lead on to a one-time code.
 * Failures are reported and then shown.
 */
import { useAuthorizationSSOMutation, useOtpSSOMutation, type SsoVerification } from '@/core/api';
import { usePasswordEncryption } from '@/core/crypto';
import { formatApiMsisdn, maskMsisdn } from '@/core/format';
import {
  saveSsoContactType,
  saveSsoSecret,
  SsoAuthorizationType,
  updatePhoneNumber,
  updatePhonePrefix,
  useAppDispatch,
} from '@/core/store';
import { useSubmission } from '@/shell/forms';
import { useOnboardingActor } from '@/shell/machines';
import { useAddition } from '@/shell/session';
import { flags } from '@/ui-kit';

import { useFailureReport } from './useFailureReport';
import { useNumberForm } from './useNumberForm';
import { useNumberProof } from './useNumberProof';
import { useSsoCommonErrors } from '../useSsoCommonErrors';
import { useSsoContactData } from '../useSsoContactData';

const { prefix } = flags.pl;

/** The number's form, and what the operator makes of it. */
export function useAuthorizationSso() {
  const dispatch = useAppDispatch();
  const [, send] = useOnboardingActor();
  const form = useNumberForm();
  const { mode, phoneNumber, secret } = form;
  const msisdn = prefix + phoneNumber;
  const prove = useNumberProof();
  const encrypt = usePasswordEncryption();
  const { key, run: verify } = useAuthorizationSSOMutation(msisdn);
  const { run: confirm } = useOtpSSOMutation();
  const add = useAddition();
  const contacts = useSsoContactData();
  const report = useFailureReport();
  const { onError } = useSsoCommonErrors();

  // Gives back the status only after the addition has gone through, so `goOn` can take `success`
  // to mean that the number is added.
  const verifyNumber = async (knowledge: string) => {
    const { status } = await verify(await prove(knowledge));
    // Known to be the customer's, but not yet added. An encrypted code is good for one request.
    if (status === 'success') {
      // The code is encrypted afresh instead of reusing the password of the first request. In the
      // PESEL modes there is no code to send.
      const password = await encrypt(mode === SsoAuthorizationType.PUK ? knowledge : '');
      await add(confirm({ msisdn, otp: '', personalId: '', password }), formatApiMsisdn(msisdn));
    }
    return status;
  };

  // The store is filled before any event goes out, because the screens that follow read the
  // number, its prefix and the secret from there.
  const goOn = (status: SsoVerification['status']) => {
    dispatch(updatePhoneNumber(phoneNumber));
    dispatch(updatePhonePrefix(prefix));
    dispatch(saveSsoSecret(secret));
    // The number itself is the default contact, masked.
    dispatch(saveSsoContactType({ type: 'sms', value: maskMsisdn(prefix, phoneNumber) }));
    switch (status) {
      case 'success':
        return send('Success');
      case 'otp':
        // Two events in order: the first enters the code process, the second picks the way through
        // it.
        return send(['RequireAdditionalVerification', 'SingleVerificationMethodEnabled']);
      case 'one_time_otp':
        return send(['RequireAdditionalVerification', 'SingleVerificationWithOneTimeOtpMethodEnabled']);
      case 'additional_verification':
        return contacts.offerContacts(
          { item: { value: msisdn, type: 'msisdn' } },
          { type: 'RequireAdditionalVerification' },
          { type: 'MultipleVerificationMethodsEnabled' },
        );
      default:
        onError(undefined);
    }
  };

  // The mode is part of the key, which tells an attempt with a PESEL from one with a code.
  const { submit, isSubmitting } = useSubmission(
    { key: [...key, mode], run: verifyNumber },
    {
      holds: true,
      onDone: goOn,
      onFailed: (error) => {
        report(error, phoneNumber);
        onError(error);
      },
    },
  );

  const isLoading = isSubmitting || contacts.isLoading;
  return {
    ...form,
    isLoading,
    navigateToSsoOTP: () => {
      // The loading check comes first, so a second press neither validates nor sends again.
      // `VerifyMsisdn` has to precede the request, as the flow must be waiting when the answer's
      // events arrive.
      if (isLoading || !form.check()) return;
      send('VerifyMsisdn');
      submit(secret);
    },
    // From PESEL the form changes to the code. From the code it changes to the reminder, which
    // asks for the PESEL again.
    changeMode: () => send(mode === SsoAuthorizationType.PESEL ? 'SwitchToZK5' : 'SwitchToRemindZK5'),
  };
}

/*
 * Offers two ways to set a new customer code, one before sign-in and one for a signed-in customer,
 * in the same form: `run` sends the code and `leadOn` acts on the answer. That answer has three
 * values: true for taken, false for refused, undefined when the outcome is unknown. The first way
 * reports to the login machine, the second to the onboarding machine.
 */
import { isOutcomeUnknown, useSSOResetZK5Mutation } from '@/core/api';
import { usePasswordEncryption } from '@/core/crypto';
import { formatApiMsisdn, formatMsisdnWithPrefix } from '@/core/format';
import {
  selectSsoAuthorizationPhoneNumberState,
  selectSsoAuthorizationPhonePrefixState,
  selectTempLogin,
  selectTempPassword,
  setTempCredentials,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { useLoginActor, useOnboardingActor } from '@/shell/machines';
import { useAddition } from '@/shell/session';

import { useLostAnswer } from '../new-password/useLostAnswer';
import { usePatchZorvokod } from './api';

/** Whether the operator has taken it; nothing without its own word. */
const isTaken = (answer: Promise<unknown>) =>
  answer.then(
    () => true,
    (error: unknown) => (isOutcomeUnknown(error) ? undefined : false),
  );

/** Before sign-in: the code takes the place of the secret that the operator no longer accepts. */
export function useZorvoCodeChange() {
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  const username = useAppSelector(selectTempLogin) ?? '';
  const password = useAppSelector(selectTempPassword);
  const encrypt = usePasswordEncryption();
  const tellLostAnswer = useLostAnswer();
  // The number is part of this mutation's key already, unlike in useZorvoCodeReset.
  const { key, run: change } = usePatchZorvokod(formatMsisdnWithPrefix(username));

  return {
    key,
    run: async (code: string) => {
      if (!password) return false;
      // Encryption is awaited before isTaken gets its promise, so a failure there rejects `run`
      // instead of counting as a refusal.
      return isTaken(change({ old: await encrypt(password), new: await encrypt(code) }));
    },
    leadOn: (isDone: boolean | undefined, code: string) => {
      // Must come first: undefined is falsy and would otherwise be sent as 'ZK5ResetError'.
      if (isDone === undefined) return tellLostAnswer();
      // The code is stored as typed, not encrypted, for the sign-in that follows. After a refusal
      // the old secret stays.
      if (isDone) dispatch(setTempCredentials({ username, password: code }));
      send(isDone ? 'ZK5ResetSuccessful' : 'ZK5ResetError');
    },
  };
}

/** While a signed-in customer proves a number: the operator has checked a one-time code, so no old one is needed. */
export function useZorvoCodeReset() {
  const [, send] = useOnboardingActor();
  const prefix = useAppSelector(selectSsoAuthorizationPhonePrefixState);
  const number = useAppSelector(selectSsoAuthorizationPhoneNumberState);
  const msisdn = formatMsisdnWithPrefix(prefix + number);
  const encrypt = usePasswordEncryption();
  const { key, run: reset } = useSSOResetZK5Mutation();
  const add = useAddition();
  const { showDefaultAlert } = useAlert();

  return {
    key: [...key, msisdn],
    run: async (code: string) =>
      isTaken(add(reset({ password: await encrypt(code), msisdn }), formatApiMsisdn(msisdn))),
    leadOn: (isDone: boolean | undefined) =>
      isDone === undefined ? showDefaultAlert() : send(isDone ? 'Success' : 'ZK5NotChanged'),
  };
}

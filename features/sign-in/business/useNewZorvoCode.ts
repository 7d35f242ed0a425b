import { usePatchZorvokod, useSSOResetZK5Mutation } from '@/core/api';
import { usePasswordEncryption } from '@/core/crypto';
import { formatMsisdnWithPrefix } from '@/core/format';
import {
  selectSsoAuthorizationPhoneNumberState,
  selectSsoAuthorizationPhonePrefixState,
  selectTempLogin,
  selectTempPassword,
  setTempCredentials,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { useLoginActor, useOnboardingActor } from '@/shell/machines';

/** Before sign-in: the code takes the place of the secret that the operator no longer accepts. */
export function useZorvoCodeChange() {
  const dispatch = useAppDispatch();
  const [, send] = useLoginActor();
  const username = useAppSelector(selectTempLogin) ?? '';
  const password = useAppSelector(selectTempPassword);
  const encrypt = usePasswordEncryption();
  const { mutateAsync: change } = usePatchZorvokod(formatMsisdnWithPrefix(username));

  return async (code: string) => {
    if (!password) return send('ZK5ResetError');
    const body = { old: await encrypt(password), new: await encrypt(code) };
    await change(body).then(
      () => {
        dispatch(setTempCredentials({ username, password: code }));
        send('ZK5ResetSuccessful');
      },
      () => send('ZK5ResetError'),
    );
  };
}

/** While a signed-in customer proves a number: the operator has checked a one-time code, so no old one is needed. */
export function useZorvoCodeReset() {
  const [, send] = useOnboardingActor();
  const prefix = useAppSelector(selectSsoAuthorizationPhonePrefixState);
  const number = useAppSelector(selectSsoAuthorizationPhoneNumberState);
  const encrypt = usePasswordEncryption();
  const { mutateAsync: reset } = useSSOResetZK5Mutation();

  return async (code: string) => {
    const body = { password: await encrypt(code), msisdn: formatMsisdnWithPrefix(prefix + number) };
    await reset(body).then(
      () => send('Success'),
      () => send('ZK5NotChanged'),
    );
  };
}

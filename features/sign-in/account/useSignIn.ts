/*
 * Carries a checked request to an open session: it gets a token, records it in the store, runs the
 * session checks, sends LoginSuccess and opens the session. Each run has its own Attempt, whose
 * isOver flag keeps an abandoned run from storing a token or showing errors. A refused token
 * request rejects to the caller, whereas failed checks are dealt with here and the caller still
 * receives the token.
 */
import {
  selectIsDeviceAuthorizationNeeded,
  selectIsSsoAuthorizationNeeded,
  selectSsoLogin,
  selectSsoLoginSubtype,
  setUserForUnknown,
  store,
  useAppDispatch,
} from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { useAuthorizationAccount } from '@/shell/session';
import { useFlowServices } from '@/shell/machines';

import { renewQuickLogin } from '../pin/renewQuickLogin';
import type { LoginHookMode, LoginRequest } from './loginTypes';
import { signedInActions } from './signedInActions';
import { openSession } from '../openSession';
import { useAttempt, type Attempt } from '../useAttempt';
import { useRefusal } from './useRefusal';
import { useSessionChecks } from '../useSessionChecks';
import { useTokenRequest } from './useTokenRequest';

/** From checked fields to an open session. `onMessage` receives what belongs under the field. */
export function useSignIn(hookMode: LoginHookMode, onMessage: (message?: string) => void) {
  const dispatch = useAppDispatch();
  const { loginService } = useFlowServices();
  const { showDefaultAlert } = useAlert();
  const { requestToken } = useTokenRequest();
  const { runChecks, dropToken } = useSessionChecks();
  const { fetchClientData } = useAuthorizationAccount();
  const refuse = useRefusal(hookMode);

  const { isRunning, attempt, abandon } = useAttempt(() => {
    dropToken();
    // In LoginReceived the machine waits for an answer that no longer counts, so it is led out
    // with two events. In other states it is left where it is.
    if (loginService.getState().matches('LoginReceived')) loginService.send(['other_error', 'Dismiss']);
  });

  /** The home screen asks for this first. */
  const preload = () => {
    // Read afresh because the checks have just run: while an authorization is still needed,
    // nothing is fetched.
    const state = store.getState();
    if (selectIsSsoAuthorizationNeeded(state) || selectIsDeviceAuthorizationNeeded(state)) return;
    fetchClientData().catch((error: unknown) => console.error('Error with fetching data', error));
  };

  const giveUp = () => {
    // The token is already stored when the checks fail, so it has to go before the machine moves
    // on.
    dropToken();
    const { can } = loginService.getState();
    loginService.send(can('default_error') ? 'default_error' : 'ToLoginForm');
    showDefaultAlert();
  };

  const open = async ({ isBusiness }: LoginRequest, own: Attempt) => {
    // A check that throws ends as false, like one that does not pass, but only the thrown one
    // gives up with an alert. The device check is left out for a business.
    const isClear = await runChecks({ accounts: true, device: !isBusiness }, own).catch(() => {
      if (!own.isOver) giveUp();
      return false;
    });
    if (!isClear) return;
    if (!isBusiness) preload();
    loginService.send('LoginSuccess');
    console.info('UpdateUserAppId by ssoLogin & b2b');
    // The operator takes an address in small and capital letters for the same.
    const customer = selectSsoLogin(store.getState()).toLowerCase();
    // The name comes from the store because requestToken saved it there as sent, which for a
    // business is the number formatted with its prefix.
    dispatch(setUserForUnknown(customer));
    await openSession(customer);
  };

  const signIn = async (request: LoginRequest, own: Attempt) => {
    const startedAt = Date.now();
    const token = await requestToken(request, own).catch(async (error: unknown) => {
      // The refusal is handled before the error is passed on, so the customer has been told by the
      // time the caller's promise rejects. An abandoned attempt rejects without a message.
      if (!own.isOver) onMessage(await refuse(error, request));
      throw error;
    });
    // A token that arrives after the customer has turned away is discarded before the store learns
    // of it.
    if (own.isOver || !token) return undefined;
    const ssoLoginSubtype = selectSsoLoginSubtype(store.getState());
    signedInActions(request, { token, startedAt, ssoLoginSubtype }).forEach((action) => dispatch(action));
    // With a mode, stored credentials were opened and need no renewal. After a typed password the
    // renewal runs alongside, and its failure does not stop the sign-in.
    if (!request.mode) {
      const typed = { username: request.login, password: request.password, ssoLoginSubtype };
      renewQuickLogin(typed).catch(() => console.warn('The PIN opens what it did before'));
    }
    await open(request, own);
    return token;
  };

  return {
    isLoading: isRunning,
    signIn: (request: LoginRequest) => attempt((own) => signIn(request, own)),
    /** The customer wants something else than to wait for the answer. */
    stopSignIn: abandon,
  };
}

import { useQueryClient } from '@tanstack/react-query';

import { useLogoutMutation, useRefreshTokenMutation } from '@/core/api';
import { useSessionTimeMutation } from '@/core/events';
import { t } from '@/core/i18n';
import {
  clearSessionStartTime,
  hideFirstLoginWelcome,
  LoginType,
  logout,
  resetSsoAuthorization,
  resetTrustedDeviceInfo,
  selectCurrentLoginContext,
  selectLoggedIn,
  selectSessionStartTime,
  selectSsoLoginSubtype,
  selectToken,
  setIsCreateAccountSSO,
  type SSOLoginSubtype,
  store,
  storeToken,
  switchCurrentLoginContext,
  switchSsoLoginSubtype,
  type TokenData,
  useAppDispatch,
  wantLoginForm,
} from '@/core/store';
import { closeAlerts } from '@/platform/alert';

import { useFlowServices } from '../machines/flowMachines';
import { releaseAll } from '../navigation/heldScreen';
import { isSessionOver } from './sessionTime';
import { withPatience } from './withPatience';

/** A token this close to its end is exchanged first: the farewell takes a moment. */
const REFRESH_MARGIN = 10_000;

/** How long the customer waits for the operator to hear of it. */
const PATIENCE = 5_000;

/** Its time was over, not the operator's patience. */
const hasRunOut = () => isSessionOver() || Date.now() >= (store.getState().auth.tokenExpireDate ?? Infinity);

let running: Promise<void> | undefined;

/** Ends with the sign-out that is under way, if there is one. */
export const logoutUnderWay = () => running;
export const isLoggingOut = () => running !== undefined;
/** Whether the customer is still signed in, but not for long. */
export const isSessionEnding = () => selectLoggedIn(store.getState()) && (isLoggingOut() || isSessionOver());

/** Ends the session: with the operator first, then here. */
export function useLogout() {
  const dispatch = useAppDispatch();
  const cache = useQueryClient();
  const { loginService, setupService } = useFlowServices();
  const { run: refresh } = useRefreshTokenMutation();
  const { run: report } = useSessionTimeMutation();
  const { run: revoke } = useLogoutMutation();

  const renew = async (token: TokenData) => {
    const { tokenExpireDate } = store.getState().auth;
    const { refresh_token } = token;
    if (!tokenExpireDate || !refresh_token || Date.now() < tokenExpireDate - REFRESH_MARGIN) return token;
    try {
      const fresh = await refresh({ refresh_token });
      // By now the session may have ended, or the next customer may be signed in.
      if (selectToken(store.getState()) === token) dispatch(storeToken(fresh));
      return fresh;
    } catch {
      console.warn('Failed to refresh access token before sending user_active_time');
      return token;
    }
  };

  /** May take longer than the customer waits for it. */
  const sayGoodbye = async () => {
    const held = selectToken(store.getState());
    if (!held) return;
    const startedAt = selectSessionStartTime(store.getState());
    const seconds = startedAt && Math.floor((Date.now() - startedAt) / 1000);
    const token = await renew(held);
    if (seconds !== undefined) {
      await report({ token, seconds }).catch(() =>
        console.warn('Failed to publish user_active_time before logout, continuing logout anyway'),
      );
    }
    await revoke(token).catch((error: unknown) => console.error('Logout problem', error));
  };

  /** The mobile network signs in only whoever has not asked to leave: they may have no other way back. */
  const signOutHere = (
    subtype = selectSsoLoginSubtype(store.getState()),
    wayIn: LoginType = LoginType.SSO,
  ) => {
    releaseAll();
    // Only what tells of the end outlives it.
    closeAlerts([t('InactivityTimeout:Warning.Title'), t('InactivityTimeout:Logout.Title')]);
    dispatch(logout());
    dispatch(switchCurrentLoginContext(wayIn));
    dispatch(switchSsoLoginSubtype(subtype));
    dispatch(resetTrustedDeviceInfo());
    dispatch(clearSessionStartTime());
    dispatch(resetSsoAuthorization());
    cache.clear();
    loginService.restart();
    setupService.restart();
  };

  const endSession = async (subtype?: SSOLoginSubtype, wayIn?: LoginType) => {
    releaseAll();
    const session = selectSessionStartTime(store.getState());
    await withPatience(PATIENCE, sayGoodbye());
    // A session whose time was over meanwhile has ended already.
    if (selectSessionStartTime(store.getState()) === session) signOutHere(subtype, wayIn);
  };
  const run = (subtype?: SSOLoginSubtype, wayIn?: LoginType) =>
    (running ??= endSession(subtype, wayIn).finally(() => {
      running = undefined;
    }));

  return {
    /** Starts the logout and returns at once. The next login form opens for the given kind of customer. */
    onLogout: (subtype?: SSOLoginSubtype) => void run(subtype),
    /** The same, but the app then leads to the registration of an account. */
    onLogoutAndCreateAccountSSO: (subtype?: SSOLoginSubtype) => {
      dispatch(setIsCreateAccountSSO(true));
      void run(subtype);
    },
    /**
     * The same, but the app then leads to the form: past the PIN or the finger that opened what was not enough, and past
     * the questions of a first visit, for there is an account.
     */
    onLogoutToForm: (subtype?: SSOLoginSubtype) => {
      dispatch(hideFirstLoginWelcome());
      dispatch(wantLoginForm(true));
      void run(subtype);
    },
    /** The same as `onLogout`, for those who go on when the session has ended. */
    waitForLogout: () => run(),
    /** For an app that has to start again. Nobody has asked to leave. */
    waitForRestart: () => run(undefined, selectCurrentLoginContext(store.getState())),
    /** For a session whose time is over: nothing of it is shown while the operator hears of it. */
    logOutAtOnce: () => {
      const wayIn = hasRunOut() ? selectCurrentLoginContext(store.getState()) : LoginType.SSO;
      if (!running) void sayGoodbye();
      signOutHere(undefined, wayIn);
    },
  };
}

import { useQueryClient } from '@tanstack/react-query';

import { useLogoutMutation, useRefreshTokenMutation } from '@/core/api';
import { useEventPublisher } from '@/core/events';
import {
  clearSessionStartTime,
  LoginType,
  logout,
  resetSsoAuthorization,
  resetTrustedDeviceInfo,
  selectSessionStartTime,
  selectSsoLoginSubtype,
  selectToken,
  setIsCreateAccountSSO,
  type SSOLoginSubtype,
  store,
  storeToken,
  switchCurrentLoginContext,
  switchSsoLoginSubtype,
  useAppDispatch,
} from '@/core/store';

import { useFlowServices } from '../machines/flowMachines';
import { withPatience } from './withPatience';

/** A token this close to its end is exchanged first: the farewell takes a moment. */
const REFRESH_MARGIN = 10_000;

/** How long the operator may take to hear of it. */
const PATIENCE = 5_000;

let running: Promise<void> | undefined;

/** Ends the session: with the operator first, then here. */
export function useLogout() {
  const dispatch = useAppDispatch();
  const cache = useQueryClient();
  const { loginService, setupService } = useFlowServices();
  const { publishSessionTimeEvent } = useEventPublisher();
  const { mutateAsync: refresh } = useRefreshTokenMutation();
  const { mutateAsync: revoke } = useLogoutMutation();

  const renewToken = async (isOver: () => boolean) => {
    const { tokenExpireDate, tokenData } = store.getState().auth;
    const refresh_token = tokenData?.refresh_token;
    if (!tokenExpireDate || !refresh_token || Date.now() < tokenExpireDate - REFRESH_MARGIN) return;
    try {
      const token = await refresh({ refresh_token });
      if (!isOver()) dispatch(storeToken(token));
    } catch {
      console.warn('Failed to refresh access token before sending user_active_time');
    }
  };

  const reportTime = async () => {
    const startedAt = selectSessionStartTime(store.getState());
    if (!startedAt) return;
    try {
      await publishSessionTimeEvent('user_active_time', Math.floor((Date.now() - startedAt) / 1000));
    } catch {
      console.warn('Failed to publish user_active_time before logout, continuing logout anyway');
    }
  };

  const signOutHere = (subtype = selectSsoLoginSubtype(store.getState())) => {
    dispatch(logout());
    dispatch(switchCurrentLoginContext(LoginType.SSO));
    dispatch(switchSsoLoginSubtype(subtype));
    dispatch(resetTrustedDeviceInfo());
    dispatch(clearSessionStartTime());
    dispatch(resetSsoAuthorization());
    cache.clear();
    loginService.restart();
    setupService.restart();
  };

  const endSession = async (subtype?: SSOLoginSubtype) => {
    // Each step asks whether it still may: what comes too late belongs to nobody's session, or to the next one.
    await withPatience(PATIENCE, async (isOver) => {
      if (!selectToken(store.getState())) return;
      await renewToken(isOver);
      if (!isOver()) await reportTime();
      if (!isOver()) await revoke().catch((error: unknown) => console.error('Logout problem', error));
    });
    signOutHere(subtype);
  };
  const run = (subtype?: SSOLoginSubtype) =>
    (running ??= endSession(subtype).finally(() => {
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
    /** The same as `onLogout`, for those who go on when the session has ended. */
    waitForLogout: () => run(),
  };
}

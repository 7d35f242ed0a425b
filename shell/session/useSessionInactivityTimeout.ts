import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { useTranslation } from '@/core/i18n';
import {
  appMovedToBackground,
  resetAppMovedToBackground,
  selectAppMovedToBackgroundTimestamp,
  selectLoggedIn,
  store,
  useAppDispatch,
} from '@/core/store';
import { showSystemAlert } from '@/platform/alert';

import { refreshPush } from '../inbox/refreshPush';
import { appTimeout, isSessionOver } from './sessionTime';
import { isLoggingOut, useLogout } from './useLogout';
import { useSessionOverAlert } from './useSessionOverAlert';

/** How long the customer has to answer the warning. */
const GRACE = 20_000;

/** Whether anybody can see a warning, and has something to lose. */
const canWarn = () => {
  const isInBackground = selectAppMovedToBackgroundTimestamp(store.getState()) !== undefined;
  return !isInBackground && selectLoggedIn(store.getState()) && !isLoggingOut();
};

/** Ends the session of a customer who has gone. For the signed-in area: it ends with it. */
export function useSessionInactivityTimeout() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation('InactivityTimeout');
  const { onLogout, logOutAtOnce } = useLogout();
  const tellSessionOver = useSessionOverAlert();
  const isIdle = useRef(false);
  const endWarning = useRef<() => void>(undefined);
  useEffect(() => () => endWarning.current?.(), []);

  const warn = () => {
    let isTooLate = false;
    const timer = setTimeout(() => {
      isTooLate = true;
      onLogout();
    }, GRACE);
    endWarning.current = () => {
      isTooLate = true;
      clearTimeout(timer);
    };
    const onPress = () => {
      clearTimeout(timer);
      endWarning.current = undefined;
      isIdle.current = false;
      if (isTooLate) tellSessionOver();
    };
    showSystemAlert(t('Warning.Title'), t('Warning.Description'), [{ text: t('Warning.Button'), onPress }]);
  };
  const warnIfIdle = () => {
    if (isIdle.current && !endWarning.current && canWarn()) warn();
  };

  const comeBack = () => {
    if (isSessionOver()) {
      console.info(
        `[useSessionInactivityTimeout] App was in the background for ${appTimeout} millis - logging out!`,
      );
      logOutAtOnce();
      tellSessionOver();
      return;
    }
    dispatch(resetAppMovedToBackground());
    refreshPush();
    warnIfIdle();
  };

  const onAppState = useEffectEvent((state: AppStateStatus) => {
    console.info(`App changed state: ${state} Date: ${new Date().toString()}`);
    if (state === 'active') comeBack();
    if (state === 'inactive' || state === 'background') dispatch(appMovedToBackground());
  });
  useEffect(() => {
    // A sign-in may end, and a window be made anew, while another app is in front.
    dispatch(AppState.currentState === 'background' ? appMovedToBackground() : resetAppMovedToBackground());
    const subscription = AppState.addEventListener('change', (state) => onAppState(state));
    return () => subscription.remove();
  }, [dispatch]);

  return {
    appTimeout,
    onUserActivityChanged: (isActive: boolean) => {
      console.info(`[useSessionInactivityTimeout] onUserActivityChanged - active: ${isActive}`);
      isIdle.current = !isActive;
      warnIfIdle();
    },
  };
}

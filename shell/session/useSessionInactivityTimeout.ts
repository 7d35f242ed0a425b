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

import { refreshPush } from '../push/refreshPush';
import { useLogout } from './useLogout';

/** How long a session lasts without the customer, in the app or outside it. */
const appTimeout = 900_000;
/** How long the customer then has to answer. */
const GRACE = 20_000;

const isSignedIn = () => selectLoggedIn(store.getState());

/** Ends the session of a customer who has gone. For the signed-in area: it ends with it. */
export function useSessionInactivityTimeout() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation('InactivityTimeout');
  const { onLogout } = useLogout();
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
      if (isTooLate) showSystemAlert(t('Logout.Title'), t('Logout.SubTitle'));
    };
    showSystemAlert(t('Warning.Title'), t('Warning.Description'), [{ text: t('Warning.Button'), onPress }]);
  };

  const comeBack = () => {
    const leftAt = selectAppMovedToBackgroundTimestamp(store.getState());
    if (leftAt !== undefined && Date.now() > leftAt + appTimeout) {
      console.info(
        `[useSessionInactivityTimeout] App was in the background for ${appTimeout} millis - logging out!`,
      );
      if (isSignedIn()) onLogout();
      return;
    }
    dispatch(resetAppMovedToBackground());
    refreshPush();
  };

  const onAppState = useEffectEvent((state: AppStateStatus) => {
    console.info(`App changed state: ${state} Date: ${new Date().toString()}`);
    if (state === 'active') comeBack();
    if (state === 'inactive' || state === 'background') dispatch(appMovedToBackground());
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => onAppState(state));
    return () => subscription.remove();
  }, []);

  return {
    appTimeout,
    onUserActivityChanged: (isActive: boolean) => {
      console.info(`[useSessionInactivityTimeout] onUserActivityChanged - active: ${isActive}`);
      if (!isActive && !endWarning.current && isSignedIn()) warn();
    },
  };
}

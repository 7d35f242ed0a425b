import { fromPromise } from 'xstate';

import {
  fibonacciNumbers,
  incrementNotificationFibonacciValue,
  isPermissionEnabled,
  store,
} from '@/core/store';
import { apiLevel } from '@/platform/deviceInfo';
import { onboardingMachine } from '@/shell/machines';

const ANDROID_13 = 33;

/** Whether this sign-in is one of those that ask about notifications: at first often, then ever more seldom. */
function isTurnToAsk() {
  const state = store.getState();
  const { notificationFibonacciValue: turn, showFibonacciNotifications } = state.notifications;
  store.dispatch(incrementNotificationFibonacciValue());
  if (turn === 1) return true;
  return !isPermissionEnabled(state) && showFibonacciNotifications && fibonacciNumbers.includes(turn);
}

/** The onboarding, told what it cannot know by itself. */
export const onboardingOnThisDevice = onboardingMachine.provide({
  actors: {
    verifyShowNotificationView: fromPromise<void>(() =>
      isTurnToAsk() ? Promise.resolve() : Promise.reject(new Error('Not now')),
    ),
  },
  guards: {
    isAndroid13OrAboveOrNotificationsDisabled: () =>
      apiLevel >= ANDROID_13 || !isPermissionEnabled(store.getState()),
  },
});

/*
 * Collects the flags of the store and the answers of several hooks, and hands them to decideStart
 * once the animation is over. A decision is carried out in order: the sign-in gets its event, a
 * wish that is now met is cleared, and the splash gives way to the chosen screen. The view
 * receives the progress to draw and whether someone is signed in.
 */
import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';

import { useAppUpdate } from '@/core/api';
import { useRsa } from '@/core/crypto';
import {
  selectIsCreateAccountSSO,
  selectIsLoginFormWanted,
  selectLoggedIn,
  selectShowUserTypeSelection,
  setIsCreateAccountSSO,
  useAppDispatch,
  useAppSelector,
  wantLoginForm,
} from '@/core/store';
import { useAutomaticLogin } from '@/features/sign-in';
import { useLoginActor } from '@/shell/machines';
import { useAppNavigation } from '@/shell/navigation';

import { decideStart } from './decideStart';
import { useServiceWork } from './useServiceWork';
import { useSplashProgress } from './useSplashProgress';

export function useSplashScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const [, send, { restart }] = useLoginActor();
  const loggedIn = useAppSelector(selectLoggedIn);
  const isCreateAccountSSO = useAppSelector(selectIsCreateAccountSSO);
  const isLoginFormWanted = useAppSelector(selectIsLoginFormWanted);
  const showUserTypeSelection = useAppSelector(selectShowUserTypeSelection);
  const { isAutomaticLoginEnabled } = useAutomaticLogin(false);
  const { appUpdateRequired, updateAppError } = useAppUpdate();
  const { displayServiceWork, isServiceWorkLoading, isServiceWorkError } = useServiceWork();
  const { loginPublicKeyQuery } = useRsa();
  // Who is signed in skips the animation: isFinished is true from the first render, and only the
  // answers can still hold up the decision.
  const { progress, isFinished } = useSplashProgress(loggedIn);

  // Restarts the sign-in when the splash opens, so that the event sent below does not meet what an
  // earlier sign-in left behind.
  useEffect(() => restart(), [restart]);

  useEffect(() => {
    // A link may have led away in this very moment.
    if (!isFinished || !navigation.isFocused()) return;
    // One failure out of three is enough for hasFailed: the update check, the maintenance answer
    // or the public key for the login.
    const decision = decideStart({
      isServiceWorkLoading,
      appUpdateRequired,
      displayServiceWork,
      hasFailed: Boolean(updateAppError) || isServiceWorkError || loginPublicKeyQuery.isError,
      loggedIn,
      isAutomaticLoginEnabled,
      isCreateAccountSSO,
      isLoginFormWanted,
      showUserTypeSelection,
    });
    // The splash stays, and the effect runs again when one of its dependencies changes.
    if (!decision) return;
    if (decision.event) send(decision.event);
    // Cleared only when its own event was sent: if automatic login wins, the wish stays set. Left
    // set after use, it could lead to the same place at the next pass through the splash.
    if (decision.event === 'RegisterAccountSSO') dispatch(setIsCreateAccountSSO(false));
    if (decision.event === 'ToLoginForm') dispatch(wantLoginForm(false));
    // Replaces the splash in the stack, so that a step back does not return to it.
    navigation.dispatch(StackActions.replace(decision.screen));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the rest is taken as it stands when one of these changes
  }, [isFinished, isAutomaticLoginEnabled, appUpdateRequired, isServiceWorkLoading]);

  return { progress, loggedIn };
}

import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { LoginType, selectCurrentLoginContext, selectLoggedIn, store, useAppSelector } from '@/core/store';
import { whenFree } from '@/shell/navigation';
import { appTimeout, useSignInAgain } from '@/shell/session';

/**
 * A long absence counts as a new start, as a phone may keep the app alive for days: whom the mobile network did not
 * recognise may have no other way in. Who has asked to leave stays signed out.
 */
export function useLateReturn() {
  const loggedIn = useAppSelector(selectLoggedIn);
  const signInAgain = useEffectEvent(useSignInAgain());
  useEffect(() => {
    if (loggedIn || selectCurrentLoginContext(store.getState()) === LoginType.SSO) return undefined;
    let leftAt = Infinity;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt = Date.now();
      if (state !== 'active') return;
      if (Date.now() - leftAt > appTimeout) whenFree(() => void signInAgain());
      leftAt = Infinity;
    });
    return () => subscription.remove();
  }, [loggedIn]);
}

import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

import { appTimeout, useSignInAgain } from '@/shell/session';

/**
 * A long absence counts as a new start, as a phone may keep the app alive for days: whom the mobile network did not
 * recognise, or who asked to leave, may have no other way in.
 */
export function useLateReturn() {
  const signInAgain = useEffectEvent(useSignInAgain());
  useEffect(() => {
    let leftAt = Infinity;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt = Date.now();
      if (state !== 'active') return;
      if (Date.now() - leftAt > appTimeout) void signInAgain();
      leftAt = Infinity;
    });
    return () => subscription.remove();
  }, []);
}

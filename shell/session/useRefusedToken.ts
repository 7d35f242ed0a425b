import { useEffect, useEffectEvent } from 'react';

import { onTokenRefused } from '@/core/api';
import { selectLoggedIn, store } from '@/core/store';

import { isLoggingOut, useLogout } from './useLogout';
import { useSessionOverAlert } from './useSessionOverAlert';

/** A session that the operator has ended ends here, too. A sign-in and a sign-out under way tell of it themselves. */
export function useRefusedToken() {
  const { logOutAtOnce } = useLogout();
  const tellSessionOver = useSessionOverAlert();
  const end = useEffectEvent(() => {
    if (!selectLoggedIn(store.getState()) || isLoggingOut()) return;
    logOutAtOnce();
    tellSessionOver();
  });
  useEffect(() => onTokenRefused(() => end()), []);
}

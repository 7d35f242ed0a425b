import { useEffect, useEffectEvent } from 'react';

import { onTokenRefused } from '@/core/api';
import { t } from '@/core/i18n';
import { selectLoggedIn, store } from '@/core/store';
import { showSystemAlert } from '@/platform/alert';

import { isLoggingOut, useLogout } from './useLogout';

/** A session that the operator has ended ends here, too. A sign-in and a sign-out under way tell of it themselves. */
export function useRefusedToken() {
  const { logOutAtOnce } = useLogout();
  const end = useEffectEvent(() => {
    if (!selectLoggedIn(store.getState()) || isLoggingOut()) return;
    logOutAtOnce();
    showSystemAlert(t('InactivityTimeout:Logout.Title'), t('InactivityTimeout:Logout.SubTitle'));
  });
  useEffect(() => onTokenRefused(() => end()), []);
}

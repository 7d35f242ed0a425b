import { StackActions } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';

import {
  logout,
  selectLoggedIn,
  selectToken,
  store,
  useAppDispatch,
  type SSOLoginSubtype,
} from '@/core/store';
import { DeviceCheck, useAuthorizationAccount, useTrustedDevice } from '@/shell/session';
import { useAppNavigation } from '@/shell/navigation';

import type { Attempt } from './useAttempt';

interface Checks {
  accounts: boolean;
  device: boolean;
  /** Where the store does not know it yet. */
  subtype?: SSOLoginSubtype;
}

/** What stands between a token and its session: the operator's word on the accounts and on the device. */
export function useSessionChecks() {
  const dispatch = useAppDispatch();
  const cache = useQueryClient();
  const navigation = useAppNavigation();
  const { fetchAuthorizationClientAccount } = useAuthorizationAccount();
  const { refetch: checkDevice } = useTrustedDevice();

  return {
    /** True when the session may open. Rejects when the operator does not tell. */
    runChecks: async ({ accounts, device, subtype }: Checks, attempt: Attempt) => {
      const [known] = await Promise.all([
        device && checkDevice(),
        accounts && fetchAuthorizationClientAccount(subtype),
      ]);
      if (attempt.isOver) return false;
      attempt.isOver = true;
      if (known !== DeviceCheck.NO_CONTACT) return true;
      navigation.dispatch(StackActions.replace('DataLoadErrorView'));
      return false;
    },

    /** The next sign-in must find nothing of one that failed here. */
    dropToken: () => {
      const state = store.getState();
      if (!selectToken(state) || selectLoggedIn(state)) return;
      dispatch(logout());
      cache.clear();
    },
  };
}

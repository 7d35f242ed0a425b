import { useEffect } from 'react';

import { useGetClientStartupData } from '@/core/api';
import {
  LoginType,
  selectCurrentLoginContext,
  selectLoggedIn,
  setUserForUnknown,
  updateUserAppId,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';

/**
 * A customer whom the network recognised is known by no name: the inbox goes by the number, if there is just one.
 */
export function usePostAutomaticLogin() {
  const dispatch = useAppDispatch();
  const loggedIn = useAppSelector(selectLoggedIn);
  const isAutomatic = useAppSelector(selectCurrentLoginContext) === LoginType.AUTOMATIC;
  const { data } = useGetClientStartupData(loggedIn);

  const [account, otherAccount] = data?.accounts ?? [];
  const [subscription, otherSubscription] = account?.subscriptions ?? [];
  const isOnly = !otherAccount && !otherSubscription;
  const msisdn = loggedIn && isAutomatic && isOnly ? subscription?.msisdn : undefined;

  useEffect(() => {
    if (!msisdn) return;
    dispatch(updateUserAppId(msisdn));
    dispatch(setUserForUnknown(msisdn));
  }, [dispatch, msisdn]);
}

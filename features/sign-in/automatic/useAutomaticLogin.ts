import { useEffect } from 'react';

import {
  LoginType,
  selectCurrentCompanyContext,
  selectCurrentLoginContext,
  selectLoggedIn,
  selectLoginMode,
  selectSsoLoginSubtype,
  useAppSelector,
} from '@/core/store';
import { useNetworkState } from '@/platform/network';

import { useAutomaticGrant } from './useAutomaticGrant';
import { useZorvoCarrier } from './useZorvoCarrier';

/**
 * Whether the customer can be signed in by the phone's mobile network alone; undefined until the device has told
 * enough. With `runQuery` it is done as soon as the connection is the mobile one.
 */
export function useAutomaticLogin(runQuery = true) {
  const { isZorvoCarrier } = useZorvoCarrier();
  const { type: connectionType } = useNetworkState();
  const isLoggedIn = useAppSelector(selectLoggedIn);
  const currentLoginContext = useAppSelector(selectCurrentLoginContext);
  const loginMode = useAppSelector(selectLoginMode);
  const companyContext = useAppSelector(selectCurrentCompanyContext);
  const ssoLoginSubtype = useAppSelector(selectSsoLoginSubtype);

  const isUndecided =
    isZorvoCarrier === undefined || (isZorvoCarrier && !isLoggedIn && connectionType === null);
  const isPossible =
    isZorvoCarrier === true &&
    !isLoggedIn &&
    (connectionType === 'cellular' || connectionType === 'wifi') &&
    currentLoginContext === LoginType.AUTOMATIC &&
    loginMode === LoginType.AUTOMATIC;
  const isAutomaticLoginEnabled = isUndecided ? undefined : isPossible;
  const canRunQuery = isAutomaticLoginEnabled === true && connectionType === 'cellular' && runQuery;
  useAutomaticGrant(canRunQuery);

  useEffect(() => {
    const values = {
      isAutomaticLoginEnabled,
      canRunQuery,
      connectionType,
      isLoggedIn,
      currentLoginContext,
      companyContext,
      ssoLoginSubtype,
      loginMode,
      isZorvoCarrier,
    };
    const lines = Object.entries(values).map(([name, value]) => `${name}: ${value}`);
    console.info(['[useAutomaticLogin]', ...lines].join('\n'));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- one entry for each decision
  }, [isAutomaticLoginEnabled, canRunQuery]);

  return { connectionType, isAutomaticLoginEnabled };
}

import { type AccountType, useGetClientStartupData } from '@/core/api';
import {
  LoginType,
  selectCurrentLoginContext,
  selectSsoLoginSubtype,
  SSOLoginSubtype,
  useAppSelector,
} from '@/core/store';

import { getAccountLists } from './accountLists';

/** What the customer owns and may act on. Empty until the operator has answered. */
export function useAccounts(types?: readonly AccountType[], skipOwnershipCheck = false) {
  const { data, isLoading, refetch } = useGetClientStartupData();
  const isBusiness = useAppSelector(selectSsoLoginSubtype) === SSOLoginSubtype.BUSINESS;
  const isAutomatic = useAppSelector(selectCurrentLoginContext) === LoginType.AUTOMATIC;

  return {
    ...getAccountLists(data, { types, opensAll: isBusiness || isAutomatic, skipOwnershipCheck }),
    data,
    isLoading,
    forceReload: refetch,
    clientName: data?.firstname,
  };
}

export type ClientAccounts = ReturnType<typeof useAccounts>;

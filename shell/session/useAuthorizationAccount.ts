import { useAuthorizationClientAccount, useGetClientStartupData, type ClientAccount } from '@/core/api';
import { saveSsoAuthorization, SSOLoginSubtype, useAppDispatch } from '@/core/store';

import { useAuthorizationDict } from './useAuthorizationDict';

/** The accounts that the customer has proved to own, and whether there is still one to prove. */
export function useAuthorizationAccount() {
  const dispatch = useAppDispatch();
  const { getLoginSubType } = useAuthorizationDict();
  const { data, isSuccess, refetch } = useAuthorizationClientAccount(true);
  const { refetch: refetchClientData } = useGetClientStartupData(true);

  return {
    data,
    isAuthorizationClientAccountSuccess: isSuccess,
    /** Asks anew and notes for the onboarding whether an account is missing. Rejects when the operator does not tell. */
    fetchAuthorizationClientAccount: async (subtype = getLoginSubType()) => {
      const answer = await refetch({ throwOnError: true });
      const hasAccounts = Boolean(answer.data?.accounts?.length);
      dispatch(saveSsoAuthorization(!hasAccounts && subtype !== SSOLoginSubtype.BUSINESS));
    },
    verifyClientAccountAuthorization: ({ billAccountCode }: Pick<ClientAccount, 'billAccountCode'>) =>
      data?.accounts?.some((account) => account.billAccountCode === billAccountCode) ?? false,
    fetchClientData: () => refetchClientData({ throwOnError: true }),
  };
}

import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useAccounts, useChangeContext } from '@/core/accounts';

import { useInboxTokenQuery } from '../contactToken';
import { unreadMessagesKey } from '../unreadMessages';

/** The page with the contact centre's letters about what is selected, or else about the first that the customer has. */
export function useCustomerServiceInbox() {
  const cache = useQueryClient();
  const { selectedMsisdn, selectedAgreementId, isSelectedContext, ...context } = useChangeContext();
  const { data, isLoading, forceReload } = useAccounts();
  const token = useInboxTokenQuery({ msisdn: selectedMsisdn, agreementId: selectedAgreementId });
  const lacksAccounts = !isSelectedContext && !data;
  const isToChoose = !isSelectedContext && context.msisdns.length + context.agreements.length > 0;

  const chooseFirst = useEffectEvent(() => {
    const [agreementId] = context.agreements;
    if (context.msisdns.length > 0 || !agreementId) context.saveFirstNumberToContext();
    else context.setAgreementContext(agreementId);
  });
  useEffect(() => {
    if (isToChoose) chooseFirst();
  }, [isToChoose]);

  // New messages have been read here: the number of unread ones is out of date.
  useEffect(
    () => () => void cache.invalidateQueries({ queryKey: unreadMessagesKey }, { cancelRefetch: false }),
    [cache],
  );

  return {
    url: token.data?.url,
    isLoading: isLoading || token.isFetching || isToChoose,
    hasFailed: lacksAccounts || token.isError || (token.isSuccess && !token.data.url),
    retry: () => void (lacksAccounts ? forceReload() : token.refetch()),
  };
}

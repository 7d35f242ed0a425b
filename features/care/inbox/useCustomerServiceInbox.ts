import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useAccounts, useChangeContext } from '@/core/accounts';

import { useInboxTokenQuery } from '../contactToken';
import { unreadMessagesKey } from '../unreadMessages';

/** The page with the contact centre's letters about the selected number, or else about the customer's first. */
export function useCustomerServiceInbox() {
  const cache = useQueryClient();
  const { selectedMsisdn, selectedAgreementId, msisdns, saveFirstNumberToContext } = useChangeContext();
  const { isLoading } = useAccounts();
  const token = useInboxTokenQuery({ msisdn: selectedMsisdn, agreementId: selectedAgreementId });
  const hasNumber = msisdns.length > 0;

  const chooseFirst = useEffectEvent(saveFirstNumberToContext);
  useEffect(() => {
    if (!selectedMsisdn && hasNumber) chooseFirst();
  }, [selectedMsisdn, hasNumber]);

  // New messages have been read here: the number of unread ones is out of date.
  useEffect(
    () => () => void cache.invalidateQueries({ queryKey: unreadMessagesKey }, { cancelRefetch: false }),
    [cache],
  );

  return {
    url: token.data?.url,
    isLoading: isLoading || token.isFetching || (hasNumber && !selectedMsisdn),
    hasFailed: token.isLoadingError || (token.isSuccess && !token.data.url),
    retry: () => void token.refetch(),
  };
}

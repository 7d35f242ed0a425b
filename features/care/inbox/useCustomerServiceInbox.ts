import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useAccounts, useChangeContext } from '@/core/accounts';

import { useContactTokenMutation } from '../api/contactToken';
import { unreadMessagesKey } from '../api/unreadMessages';

/** The page with the contact centre's letters about the selected number, or else about the customer's first. */
export function useCustomerServiceInbox() {
  const cache = useQueryClient();
  const { selectedMsisdn, selectedAgreementId, msisdns, saveFirstNumberToContext } = useChangeContext();
  const { isLoading } = useAccounts();
  const token = useContactTokenMutation();
  const hasNumber = msisdns.length > 0;

  const request = () =>
    token.mutate({ msisdn: selectedMsisdn, agreementId: selectedAgreementId, channel: 'inbox' });
  const requestNow = useEffectEvent(request);
  const chooseFirst = useEffectEvent(saveFirstNumberToContext);
  useEffect(() => {
    if (selectedMsisdn) requestNow();
    else if (hasNumber) chooseFirst();
  }, [selectedMsisdn, hasNumber]);

  // Whoever leaves has read what was new.
  useEffect(
    () => () => void cache.invalidateQueries({ queryKey: unreadMessagesKey }, { cancelRefetch: false }),
    [cache],
  );

  return {
    url: token.data?.url,
    isLoading: isLoading || token.isLoading || (hasNumber && token.isIdle),
    hasFailed: token.isError,
    retry: request,
  };
}

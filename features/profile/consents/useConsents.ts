import { useChangeContext } from '@/core/accounts';
import { useFlowActorCommons } from '@/shell/machines';

import { useClientConsentsQuery } from './api/clientConsents';

export const useConsentsActor = () => useFlowActorCommons('consentsService');

/** Whose consents the customer looks at. */
export function useConsentHolder() {
  const { selectedMsisdn, selectedBillAccountCode } = useChangeContext();
  return { msisdn: selectedMsisdn, accountId: selectedBillAccountCode };
}

export const useConsents = () => useClientConsentsQuery(useConsentHolder());

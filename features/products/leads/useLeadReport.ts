import { useEffect, useEffectEvent } from 'react';

import { useAccounts, useChangeContext } from '@/core/accounts';
import { useEventPublisher } from '@/core/events';

/** Tells the operator once that the customer is about to ask for an offer. */
export function useLeadReport(leadId: string, formType: string) {
  const { selectedMsisdn } = useChangeContext();
  const { getBrandFormMsisdn, isLoading } = useAccounts();
  const { publishEventLeadForms } = useEventPublisher();
  const report = useEffectEvent(() => {
    const brand = selectedMsisdn && getBrandFormMsisdn(selectedMsisdn);
    publishEventLeadForms('contact_form_selection', formType, leadId, selectedMsisdn, brand);
  });
  useEffect(() => {
    if (!isLoading) report();
  }, [isLoading]);
}

import { createFlow, useFlow } from '@/shell/machines';

import { useClientConsentsQuery, type ConsentHolder } from './api/clientConsents';
import { consentsMachine } from './consentsMachine';

export const consentsFlow = createFlow(consentsMachine);
export const useConsentsActor = () => useFlow(consentsFlow);

/** Whoever came for a discount sees the consents that earn it, everybody else all. */
export function useConsents(holder: ConsentHolder = {}) {
  const [{ context }] = useConsentsActor();
  return useClientConsentsQuery(holder, context.discountOf ? 'marketing' : undefined);
}

import { useClientConsentsQuery, type ConsentHolder } from './api';
import { useConsentsActor } from './useConsentsActor';

/** Whoever came for a discount sees the consents that earn it, everybody else all. */
export function useShownConsents(holder: ConsentHolder = {}) {
  const [{ context }] = useConsentsActor();
  return useClientConsentsQuery(holder, context.discountOf ? 'marketing' : undefined);
}

/*
 * Loads the operator's documents and, for some customers, the cross-domain consents, and reports
 * whether there is anything to accept. A failed first load of either is sent to the onboarding
 * machine as `DataLoadFailed`. The flags returned treat the consents as part of the load only
 * where they are asked for.
 */
import { useEffect } from 'react';

import {
  listedDocuments,
  type RegulationsAcceptanceState,
  useCrossDomainConsentsQuery,
  useRegulationsQuery,
} from '@/core/api';
import {
  LoginType,
  selectCurrentLoginContext,
  selectIsMrnContext,
  selectRegulationsAccepted,
  selectSsoLoginSubtype,
  SSOLoginSubtype,
  useAppSelector,
} from '@/core/store';

import { useOnboardingActor } from '../machines';

/** What the operator and the pay-TV provider ask the customer to accept. */
export function useRegulationDocuments(state: RegulationsAcceptanceState) {
  const [, send] = useOnboardingActor();
  const isMrnContext = useAppSelector(selectIsMrnContext);
  const isIndividual = useAppSelector(selectSsoLoginSubtype) === SSOLoginSubtype.INDIVIDUAL;
  const isAccountLogin = useAppSelector(selectCurrentLoginContext) === LoginType.SSO;
  const isAccepted = useAppSelector(selectRegulationsAccepted);
  // All three must hold: an individual login subtype, no MRN context, and an SSO login as the
  // current one.
  const asksConsents = isIndividual && !isMrnContext && isAccountLogin;

  const documents = useRegulationsQuery(state);
  const consents = useCrossDomainConsentsQuery({ enabled: asksConsents });
  const hasFailed = documents.isLoadingError || consents.isLoadingError;
  // Depends on the combined flag, so two failing queries send the event once as long as the flag
  // stays true in between.
  useEffect(() => {
    if (hasFailed) send('DataLoadFailed');
  }, [hasFailed, send]);

  const mrnRegulations = listedDocuments(documents.data?.documents);
  // Checked here as well as in the query's `enabled`, so that consents the query may still hold
  // are not shown to a customer who is not asked for them.
  const svRegulations = (asksConsents && consents.data?.consents) || [];
  const hasRegulations = mrnRegulations.length + svRegulations.length > 0;
  // A query that is not enabled may never succeed, so waiting for the consents regardless would
  // leave `isLoaded` false for good.
  return {
    mrnRegulations,
    svRegulations,
    version: documents.data?.version,
    hasRegulations,
    showRegulations: hasRegulations && !isAccepted,
    isLoaded: documents.isSuccess && (!asksConsents || consents.isSuccess),
    isLoading: documents.isLoading || consents.isLoading,
    isMrnContext,
  };
}

/*
 * Adds the checkboxes, their errors and the submission to the documents from
 * `useRegulationDocuments`. A press marks both groups as tried and submits only if nothing is
 * lacking; `save` then sends the consents and the accepted version, and success moves the
 * onboarding machine on. Two checkboxes stand for the two groups, not for single documents.
 */
import { useState } from 'react';

import {
  type ConsentDecision,
  isOutcomeUnknown,
  type RegulationsAcceptanceState,
  useAcceptRegulationsMutation,
  useCrossDomainConsentsMutation,
} from '@/core/api';
import { acceptRegulations, useAppDispatch } from '@/core/store';

import { useAlert } from '../alerts';
import { useSubmission } from '../forms';
import { useOnboardingActor } from '../machines';
import { useRegulationDocuments } from './useRegulationDocuments';

interface Acceptance {
  consentDecisions: ConsentDecision[];
  /** The version of the operator's documents, where there are any. */
  accepted?: string;
}

/** The documents and consents that wait for the customer, and the way to accept them. */
export function useRegulations(state: RegulationsAcceptanceState) {
  const dispatch = useAppDispatch();
  const [, send] = useOnboardingActor();
  const { showDefaultAlert } = useAlert();
  const documents = useRegulationDocuments(state);
  const { run: giveConsents } = useCrossDomainConsentsMutation();
  const { run: accept } = useAcceptRegulationsMutation();
  const [checkedMrn, setCheckedMrn] = useState(false);
  const [checkedSV, setCheckedSV] = useState(false);
  // An error shows only after a press, and is kept per group so that touching one checkbox leaves
  // the other's error in place.
  const [wasPressed, setPressed] = useState({ mrn: false, sv: false });

  const { mrnRegulations, svRegulations, version } = documents;
  // An empty group lacks nothing, so a customer without operator documents can go on with that box
  // unticked.
  const lacksMrn = !checkedMrn && mrnRegulations.length > 0;
  const lacksSV = !checkedSV && svRegulations.length > 0;

  // The order matters: each acceptance is stored only after its own request has succeeded. If the
  // second request fails, SV is already stored and MRN is not. A group with nothing to send skips
  // its request but is still marked as accepted.
  const save = async ({ consentDecisions, accepted }: Acceptance) => {
    if (consentDecisions.length > 0) await giveConsents({ consentDecisions });
    dispatch(acceptRegulations({ SV: true }));
    if (accepted) await accept({ version: accepted });
    dispatch(acceptRegulations({ MRN: true }));
  };
  const { submit, isSubmitting } = useSubmission(
    { key: ['regulations'], run: save },
    {
      onDone: () => send('Next'),
      onFailed: (error) => {
        console.error('Saving regulation error', error);
        // That ends the session. Who has only lost the connection may accept them again.
        if (isOutcomeUnknown(error)) showDefaultAlert();
        else send('DataLoadFailed');
      },
    },
  );

  return {
    ...documents,
    isLoadingMutation: isSubmitting,
    checkedMrn,
    checkedSV,
    showMrnError: wasPressed.mrn && lacksMrn,
    showSVError: wasPressed.sv && lacksSV,
    onCheckMrn: () => {
      setCheckedMrn(!checkedMrn);
      // Clears the error until the next press, even if this tap has just unticked the box.
      setPressed({ ...wasPressed, mrn: false });
    },
    onCheckSV: () => {
      setCheckedSV(!checkedSV);
      setPressed({ ...wasPressed, sv: false });
    },
    onPress: () => {
      // Comes before the check, because a press that is turned away is what brings up the errors.
      setPressed({ mrn: true, sv: true });
      if (lacksMrn || lacksSV) return;
      // One tick covers all the consents, so every one is sent as selected. Without operator
      // documents `accepted` stays undefined, and `save` then sends no version.
      submit({
        consentDecisions: svRegulations.map(({ id, documentId, consentType }) => ({
          id,
          documentId,
          type: consentType,
          decision: 'selected' as const,
        })),
        accepted: mrnRegulations.length > 0 ? version : undefined,
      });
    },
  };
}

/*
 * Collects the documents and consents for a registration and submits the account with the
 * customer's decisions. The fetched consents are merged on every render with the choices kept in
 * local state by consent id, so the list given to the screen is derived and not stored. Accepting
 * either marks the required consents that are missing and stops, or submits the ticked ones with
 * the email and password from the store. Success reaches the login machine as an event, a failed
 * submission ends in an alert.
 */
import { useEffect, useState } from 'react';

import { failBeforeOrder, isOutcomeUnknown, listedDocuments, type Consent } from '@/core/api';
import { usePasswordEncryption } from '@/core/crypto';
import {
  CompanyContext,
  selectAccountRegisterEmail,
  selectAccountRegisterPassword,
  selectDeviceId,
  useAppSelector,
} from '@/core/store';
import { useAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';
import { useLoginActor } from '@/shell/machines';

import {
  useRegisterAccountMutation,
  useRegistrationConsentsQuery,
  useRegistrationStatuesQuery,
  type Registration,
} from './api';

export interface RegistrationConsent extends Consent {
  checked?: boolean;
  /** It is required, and the customer has gone on without it. */
  invalid?: boolean;
}

type Choice = Pick<RegistrationConsent, 'checked' | 'invalid'>;

/**
 * A box never touched counts like one unticked: checked is undefined or false, and a required
 * consent is missing either way. An optional one never is.
 */
const isMissing = ({ required, checked }: RegistrationConsent) => Boolean(required && !checked);

const decide = ({ id, documentId, consentType }: RegistrationConsent) =>
  ({ id, documentId, type: consentType, decision: 'selected' }) as const;

/** The statutes, the consents with what the customer has ticked, and the registration itself. */
export function useRegistrationConsents() {
  const [, send] = useLoginActor();
  const { showAlert } = useAlert();
  const deviceId = useAppSelector(selectDeviceId);
  const email = useAppSelector(selectAccountRegisterEmail) ?? '';
  const password = useAppSelector(selectAccountRegisterPassword) ?? '';
  const [choices, setChoices] = useState<Record<string, Choice>>({});

  // A link may have started the app in the middle: without an address and a password there is nothing to register.
  const isStranded = !email || !password;
  useEffect(() => {
    if (isStranded) send('BACK');
  }, [isStranded, send]);

  const onError = () => send('DataLoadFailed');
  const statutes = useRegistrationStatuesQuery({ onError });
  // Nobody agrees to what was asked for at an earlier visit.
  const asked = useRegistrationConsentsQuery({ onError, gcTime: 0 });

  // The choice is spread last, so it wins over fields of the same name. A consent without a choice
  // spreads undefined, which adds nothing.
  const consents = (asked.data?.consents ?? []).map((consent): RegistrationConsent => ({
    ...consent,
    ...choices[consent.id],
  }));

  const encrypt = usePasswordEncryption();
  const { key, run: register } = useRegisterAccountMutation();
  const { submit, isSubmitting } = useSubmission(
    {
      key,
      // Encryption comes first, and its failure goes through failBeforeOrder: at that point
      // register has not been called.
      run: async (account: Registration) =>
        register({ ...account, password: await encrypt(account.password).catch(failBeforeOrder) }),
    },
    {
      holds: true,
      onDone: () => send('ConsentsMutationSuccess'),
      onFailed: (error) => showAlert(isOutcomeUnknown(error) ? 'new_account_unknown' : 'default_error'),
    },
  );

  return {
    documents: listedDocuments(statutes.data?.documents),
    consents,
    isLoading: !statutes.data || !asked.data || isSubmitting,
    // The consent is judged with its new tick, so ticking a required one clears invalid at once
    // and unticking it sets invalid without waiting for the accept button.
    onConsentCheck: (checked: boolean, consent: RegistrationConsent) =>
      setChoices((before) => ({
        ...before,
        [consent.id]: { checked, invalid: isMissing({ ...consent, checked }) },
      })),
    onAcceptPress: () => {
      const reviewed = consents.map((consent) => [
        consent.id,
        { checked: consent.checked, invalid: isMissing(consent) },
      ]);
      setChoices(Object.fromEntries(reviewed) as Record<string, Choice>);
      // The state set above shows only on the next render. This check can still use the consents
      // of the current one, because the review changes invalid and leaves checked as it was.
      if (consents.some(isMissing)) return;
      // An unticked optional consent is left out of the request instead of being sent as declined.
      const consentDecisions = consents.filter(({ checked }) => checked).map(decide);
      submit({ context: CompanyContext.MRN, deviceId, email, password, consentDecisions });
    },
  };
}

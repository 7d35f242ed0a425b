/*
 * Holds a form's consents together with whether its required ones were ticked when last judged. A
 * list is loaded with setInitialConsents, changed by single or common ticks, and judged on each
 * tick and before sending.
 */
import { useCallback, useState } from 'react';

import type { DocumentLink } from '@/ui-kit';

/** What the forms read of a consent; whatever else an operator's answer holds stays with it. */
export interface FormConsent {
  id: string;
  title: string;
  /** The full wording. */
  content: string;
  required?: boolean;
  documents?: DocumentLink[];
  checked?: boolean;
}

export interface ConsentChecks<Consent extends FormConsent = FormConsent> {
  consents: Consent[];
  setInitialConsents: (list: Consent[]) => void;
  validateAllRequiredSelected: () => boolean;
  onConsentCheck: (checked: boolean, consent: Pick<Consent, 'id'>) => void;
  checkAll: (checked: boolean) => void;
  requiredConsentsValid: boolean;
  isCheckedAll: boolean;
}

/**
 * True for an empty list, so a form without consents is never held back.
 */
const isRequiredChecked = (consents: FormConsent[]) =>
  consents.every(({ required, checked }) => !required || checked);

/** A list of consents with what the customer has ticked. */
export function useConsents<Consent extends FormConsent = FormConsent>(): ConsentChecks<Consent> {
  // isValid starts as true although nothing is ticked, so a new form opens without a warning.
  const [{ consents, isValid }, setState] = useState({ consents: [] as Consent[], isValid: true });

  // Works from the latest state, so several changes in a row add up instead of overwriting each
  // other.
  const change = (checkOf: (consent: Consent) => boolean | undefined) =>
    setState((before) => {
      const changed = before.consents.map((consent) => ({ ...consent, checked: checkOf(consent) }));
      return { consents: changed, isValid: isRequiredChecked(changed) };
    });

  // setInitialConsents keeps its identity between renders, so an effect may depend on it without
  // running again.
  return {
    consents,
    setInitialConsents: useCallback(
      (list) =>
        setState((before) => ({
          ...before,
          consents: list.map((consent) => ({ ...consent, checked: false })),
        })),
      [],
    ),
    // Returns the answer directly, because the state set here is readable only on the next render.
    validateAllRequiredSelected: () => {
      const valid = isRequiredChecked(consents);
      setState((before) => ({ ...before, isValid: valid }));
      return valid;
    },
    onConsentCheck: (checked, { id }) => change((consent) => (consent.id === id ? checked : consent.checked)),
    checkAll: (checked) => change(() => checked),
    requiredConsentsValid: isValid,
    isCheckedAll: consents.length > 0 && consents.every(({ checked }) => checked),
  };
}

/*
 * Keeps the ticked consents of a lead form and whether a required one is lacking. Ticking goes
 * through change, which stores the new list and, unless it is empty, renews the refusal; validate
 * repeats the check when the customer sends.
 */
import { useState } from 'react';

import type { LeadConsent } from './api';

/** Which consents are ticked, in the order in which they were. */
export function useLeadConsents(consents: LeadConsent[]) {
  const [selected, setSelected] = useState<string[]>([]);
  const [isRefused, setRefused] = useState(false);
  const [attempts, setAttempts] = useState(0);
  const lacksRequired = (ids: string[]) => consents.some(({ id, required }) => required && !ids.includes(id));

  const change = (ids: string[]) => {
    setSelected(ids);
    // Who takes everything back has not asked for anything yet.
    if (ids.length > 0) setRefused(lacksRequired(ids));
  };

  return {
    consents,
    selected,
    isRefused,
    attempts,
    isChecked: ({ id }: LeadConsent) => selected.includes(id),
    isSelectedAll: selected.length === consents.length,
    selectConsent: (checked: boolean, { id }: LeadConsent) => {
      // Taking the id out first keeps it from standing twice and puts a newly ticked one last.
      const others = selected.filter((one) => one !== id);
      change(checked ? [...others, id] : others);
    },
    selectAll: (checked: boolean) => change(checked ? consents.map(({ id }) => id) : []),
    validate: () => {
      setAttempts(attempts + 1);
      setRefused(lacksRequired(selected));
      // Computed afresh, since isRefused shows its new value only at the next render.
      return !lacksRequired(selected);
    },
  };
}

export type LeadConsentChecks = ReturnType<typeof useLeadConsents>;

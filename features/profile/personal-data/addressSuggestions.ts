/*
 * Offers completions for one address field, asked of the server and narrowed again here. The texts
 * of all three fields go into both the query and its key, so a change in a neighbouring field asks
 * anew.
 */
import { api, DEFAULT_API_STALE_TIME, getFrom, useApiQuery } from '@/core/api';

export type SuggestionKind = 'city' | 'street' | 'postal-code';

export interface TypedAddress {
  street: string;
  city: string;
  'postal-code': string;
}

interface Suggestions {
  cities?: string[];
  streets?: string[];
  postCodes?: string[];
}

/** Fewer letters say too little. */
const LEAST_LETTERS = 3;

/** What the customer may be about to type in one field, given what stands in the others. */
export function useAddressSuggestions(kind: SuggestionKind | undefined, typed: TypedAddress) {
  // A shorter text counts as not typed at all: 'Wa' neither starts a query nor narrows that of
  // another field.
  const enough = (text: string) => (text.length >= LEAST_LETTERS ? text : undefined);
  const known = {
    street: enough(typed.street),
    city: enough(typed.city),
    'postal-code': enough(typed['postal-code']),
  };
  const value = kind && known[kind];
  const { data } = useApiQuery<Suggestions>(
    ['address-suggestions', kind, known],
    getFrom(() => api`/api/v1/address/${kind ?? ''}/autocomplete?${known}`),
    { enabled: Boolean(value), staleTime: DEFAULT_API_STALE_TIME, keepPreviousData: true },
  );
  // Data of an earlier query may still be held, so a text that is too short must end here.
  if (!value) return [];
  const { cities, streets, postCodes } = data ?? {};
  const all = { city: cities, street: streets, 'postal-code': postCodes }[kind] ?? [];
  // While a new answer loads, the previous one is still shown, hence the second filter: 'war'
  // keeps 'Warszawa' and drops 'Gdynia'. An entry equal to the text is left out, as it would
  // complete nothing.
  return all
    .filter((entry) => entry !== value && entry.toLowerCase().includes(value.toLowerCase()))
    .map((entry) => ({ id: entry, title: entry }));
}

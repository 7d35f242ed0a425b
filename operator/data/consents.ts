import type { ConsentState } from '../records/account';

/** What a number or an account may agree to; the customer's answers lie with the number or account. */
const asked = [
  {
    id: 'offers_phone',
    consentType: 'offers_phone',
    purpose: 'marketing',
    title: 'Oferty przez telefon i SMS',
    summary: 'Zadzwonimy lub napiszemy, gdy mamy dla Ciebie coś nowego.',
    discountEligible: true,
  },
  {
    id: 'offers_email',
    consentType: 'offers_email',
    purpose: 'marketing',
    title: 'Oferty na adres e-mail',
    summary: 'Wyślemy Ci informacje o promocjach.',
    discountEligible: true,
  },
  {
    id: 'traffic_data',
    consentType: 'data',
    purpose: 'service',
    title: 'Dane o korzystaniu z usług',
    summary: 'Dopasujemy ofertę do tego, jak korzystasz z telefonu.',
    discountEligible: false,
  },
  {
    id: 'store_billing',
    consentType: 'store_billing',
    purpose: 'service',
    title: 'Zakupy w sklepie z aplikacjami',
    summary: 'Doliczymy je do rachunku lub pobierzemy z konta.',
    discountEligible: false,
  },
];

/** All of them, or those that serve one purpose. */
export const consentsOf = (states: Record<string, ConsentState> = {}, only?: string) =>
  asked
    .filter(({ purpose }) => !only || purpose === only)
    .map(({ purpose: _purpose, ...consent }) => ({
      ...consent,
      documentId: `${consent.id}-2026`,
      level: 'subscription',
      state: states[consent.id] ?? 'not_selected',
      content: `${consent.summary} Zgodę możesz wycofać w każdej chwili w aplikacji.`,
    }));

/**
 * Holds the texts that a customer is asked to accept: the version and page titles of the statutes,
 * and the consents grouped by the occasion on which they are asked for, each built by one helper
 * so that its identifiers agree.
 */
export const statutesVersion = '2026-03';

/** Documents by the name of their page. */
export const statutes = {
  regulamin: 'Regulamin konta i aplikacji',
  prywatnosc: 'Polityka prywatności',
};

/**
 * The id doubles as consentType and as the stem of documentId, so 'marketing' gives
 * 'marketing-2026'. A consent is optional unless the last argument is true.
 */
const consent = (id: string, title: string, content: string, required = false) => ({
  id,
  documentId: `${id}-2026`,
  consentType: id,
  title,
  content,
  required,
});

export const consents = {
  registration: [
    consent(
      'data_processing',
      'Przetwarzanie danych osobowych',
      'Zgadzam się na przetwarzanie moich danych w celu założenia i prowadzenia konta.',
      true,
    ),
    consent(
      'marketing',
      'Oferty i nowości',
      'Chcę otrzymywać informacje o ofertach na podany adres e-mail. Zgodę mogę wycofać w każdej chwili.',
    ),
  ],
  crossDomain: [
    consent(
      'cross_domain',
      'Wspólne logowanie',
      'Zgadzam się, aby jedno konto służyło do logowania w serwisach obu spółek.',
      true,
    ),
  ],
};

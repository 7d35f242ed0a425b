import type { ProductConsent } from '../records/product';

/** What some products ask for besides their terms. */
export const furtherConsents: Record<string, ProductConsent[]> = {
  CLOUD: [
    {
      id: 'cloud_data',
      documentId: 'cloud_data-2026',
      consentType: 'PARTNER_DATA',
      type: 'standard',
      title: 'Przekazanie danych partnerowi',
      content: 'Zgadzam się na przekazanie adresu e-mail, aby partner założył konto w chmurze.',
      required: true,
    },
    {
      id: 'cloud_news',
      documentId: 'cloud_news-2026',
      consentType: 'PARTNER_NEWS',
      type: 'additional',
      title: 'Nowości od partnera',
      content: 'Chcę dostawać informacje o nowościach i promocjach partnera.',
      required: false,
    },
  ],
};

/** Products whose terms stand in the price list, so that nobody is asked to accept them apart. */
export const termsInPriceList = new Set(['PROMO']);

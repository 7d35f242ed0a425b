/**
 * Holds the banners by type of place and looks up their texts by id. Some are listed only for
 * callers that ask to see all.
 */
interface Banner {
  id: string;
  bannerAltText: string;
  /** A link of the app, an address for the system, or the name of an offer page. */
  bannerAction: string;
}

const everybody: Record<string, Banner[]> = {
  NORMAL: [
    { id: 'wiecej-internetu', bannerAltText: 'Więcej internetu na wakacje', bannerAction: 'app://LeadForm' },
    { id: 'raty-zero', bannerAltText: 'Telefony na raty 0%', bannerAction: 'app://InstallmentsView' },
  ],
  TELCO_OFFER: [{ id: 'swiatlowod', bannerAltText: 'Światłowód do domu', bannerAction: 'app://LeadForm' }],
};

const further: Banner[] = [
  { id: 'doladuj', bannerAltText: 'Doładuj i miej spokój', bannerAction: 'app://top_up' },
  { id: 'roaming', bannerAltText: 'Roaming bez dopłat', bannerAction: 'roaming' },
  { id: 'zadzwon', bannerAltText: 'Zadzwoń po ofertę dla rodziny', bannerAction: 'tel:790500600' },
];

/**
 * An unknown type gives an empty list. The check for an own key keeps a type such as "constructor"
 * from reaching what objects inherit.
 */
export const bannersOf = (type: string, seesAll = false) => [
  ...(Object.hasOwn(everybody, type) ? (everybody[type] ?? []) : []),
  ...(seesAll && type === 'NORMAL' ? further : []),
];

/**
 * Searches the further banners as well; an unknown id gives undefined.
 */
export const bannerText = (id: string) =>
  [...Object.values(everybody).flat(), ...further].find((banner) => banner.id === id)?.bannerAltText;

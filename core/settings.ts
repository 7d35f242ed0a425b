// Expo writes public settings into the code where they are named in full, so each is read by its whole name.
const text = (value: unknown, otherwise = '') =>
  typeof value === 'string' && value !== '' ? value : otherwise;

/** With none, the app calls the origin that serves it; a phone knows no such origin. */
const apiUrl = text(process.env.EXPO_PUBLIC_API_URL);

export const APP_NAME = 'Tarvik';

/** What an installation sets. The operator's other addresses lie beside the API unless they are named. */
export const settings = {
  apiUrl,
  /** A plain-HTTP origin that answers only over the operator's mobile network. */
  automaticLoginUrl: text(process.env.EXPO_PUBLIC_AUTOMATIC_LOGIN_URL, apiUrl),
  clientId: text(process.env.EXPO_PUBLIC_CLIENT_ID),
  clientSecret: text(process.env.EXPO_PUBLIC_CLIENT_SECRET),
  /** The pages of the contact centre: forms, chat, refunds, reviews. */
  contactCentreUrl: text(process.env.EXPO_PUBLIC_CONTACT_CENTRE_URL, apiUrl),
  customerServicePage: text(process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_PAGE, `${apiUrl}/tarvik`),
  /** What the operator does for people with disabilities. */
  amenitiesPage: text(process.env.EXPO_PUBLIC_AMENITIES_PAGE, `${apiUrl}/udogodnienia`),
  prepaidOfferPage: text(process.env.EXPO_PUBLIC_PREPAID_OFFER_PAGE, `${apiUrl}/offer/telefon-na-karte`),
  /** Devices in instalments. */
  instalmentOfferPage: text(process.env.EXPO_PUBLIC_INSTALMENT_OFFER_PAGE, `${apiUrl}/offer/raty`),
  topUpUrl: text(process.env.EXPO_PUBLIC_TOP_UP_URL, `${apiUrl}/top-up`),
  playStoreUrl: text(process.env.EXPO_PUBLIC_PLAY_STORE_URL, 'market://details?id=com.tarvik.app'),
  /** The operator's other app, for customers whose numbers this one does not serve. */
  subscriptionAppUrl: text(
    process.env.EXPO_PUBLIC_SUBSCRIPTION_APP_URL,
    'market://details?id=com.zorvo.subscription',
  ),
  subscriptionAppName: text(process.env.EXPO_PUBLIC_SUBSCRIPTION_APP_NAME, 'Zorvo Abonament'),
  appGalleryId: text(process.env.EXPO_PUBLIC_APP_GALLERY_ID, 'C100000001'),
  mapKitKey: text(process.env.EXPO_PUBLIC_MAP_KIT_KEY),
  customerServiceNumber: text(process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_NUMBER, '790500500'),
  offerLineNumber: text(process.env.EXPO_PUBLIC_OFFER_LINE_NUMBER, '790500600'),
  registrationPage: text(process.env.EXPO_PUBLIC_REGISTRATION_PAGE, 'zorvo.example/rejestracja'),
  /** Where the company that runs the network has its seat: it answers for the customers' data. */
  operatorAddress: text(process.env.EXPO_PUBLIC_OPERATOR_ADDRESS, 'ul. Przykładowa 1, 00-001 Warszawa'),
  dataProtectionEmail: text(process.env.EXPO_PUBLIC_DATA_PROTECTION_EMAIL, 'dane@zorvo.example'),
  accountNameGenitive: text(process.env.EXPO_PUBLIC_ACCOUNT_NAME_GENITIVE, 'Konta Zorvo'),
  payTvAccountName: text(process.env.EXPO_PUBLIC_PAY_TV_ACCOUNT_NAME, 'Sevra Box'),
  /** The pay-TV provider's app in the store. */
  payTvAppUrl: text(process.env.EXPO_PUBLIC_PAY_TV_APP_URL, 'market://details?id=com.sevrabox.app'),
  /** The administrator link opens only where this is switched on. */
  administratorLink: process.env.EXPO_PUBLIC_ADMINISTRATOR_LINK === '1',
} as const;

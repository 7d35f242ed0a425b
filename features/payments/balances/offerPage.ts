const setting: unknown = process.env.EXPO_PUBLIC_WEBSITE_URL;
const website = typeof setting === 'string' && setting ? setting : 'https://zorvo.example';

/** The operator's page about prepaid numbers. */
export const prepaidOfferPage = `${website}/telefon-na-karte`;
/** The operator's page about devices in instalments. */
export const instalmentOfferPage = `${website}/raty`;

const website: unknown = process.env.EXPO_PUBLIC_WEBSITE_URL;

/** The operator's page about prepaid numbers. */
export const prepaidOfferPage = `${typeof website === 'string' && website ? website : 'https://zorvo.example'}/telefon-na-karte`;

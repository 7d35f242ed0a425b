import { getLocales } from 'expo-localization';

/** The language code that the customer prefers most, such as "pl"; null when the device names none. */
export const getPreferredLanguage = (): string | null => getLocales()[0]?.languageCode ?? null;

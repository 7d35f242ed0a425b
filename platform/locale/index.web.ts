/**
 * Cuts the browser's first language at the hyphen: "pl-PL" gives "pl".
 */
export const getPreferredLanguage = (): string | null =>
  globalThis.navigator?.languages?.[0]?.split('-')[0]?.toLowerCase() ?? null;

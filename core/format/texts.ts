export const emptyString = () => '';

export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Descriptions from the server arrive with HTML line breaks. */
export const formatHTMLDescription = (text?: string | null) => text?.replace(/<br\s*\/?>/gi, '\n') ?? '';

/** So that no line ends in a single letter, nor parts an amount from its unit. */
export const keepTogether = (text: string) =>
  text.replace(/ (?:(?<=(?:^|[\s(])[aiouwz] )|(?<=\d )(?=zł|gr\b|[KMG]B|min|szt))/gi, '\u00a0');

export const digitsOf = (text: string) => text.replace(/[^0-9]/g, '');

export const emptyString = () => '';

export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Descriptions from the server arrive with HTML line breaks. */
export const formatHTMLDescription = (text?: string | null) => text?.replace(/<br\s*\/?>/gi, '\n') ?? '';

export const digitsOf = (text: string) => text.replace(/[^0-9]/g, '');

const schemes = ['http', 'https', 'tel', 'mailto', 'geo', 'market', 'appmarket', 'ruvudoru'];

/** Addresses come from banners and messages, too: only those that open a page, a call, a mail, a map or a known app pass. */
export function safeUrl(url: string) {
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(url.trim())?.[1]?.toLowerCase();
  if (!scheme || !schemes.includes(scheme)) throw new Error('This kind of address is not opened');
  return url.trim();
}

/** A "#" in a code such as *101# would end the address. */
export const phoneUrl = (number: string) => `tel:${encodeURIComponent(number).replace('%2B', '+')}`;

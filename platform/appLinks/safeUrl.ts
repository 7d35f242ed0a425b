/** These run code, read the phone's files or start any part of any app. */
const refused = ['javascript', 'data', 'blob', 'file', 'content', 'intent'];

/** Addresses come from banners and web pages, too: what is left opens an app that the customer has. */
export function safeUrl(url: string) {
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(url.trim())?.[1]?.toLowerCase();
  if (!scheme || refused.includes(scheme)) throw new Error('This kind of address is not opened');
  return url.trim();
}

/** A "#" in a code such as *101# would end the address. */
export const phoneUrl = (number: string) => `tel:${encodeURIComponent(number).replace('%2B', '+')}`;

/** These run code, read the phone's files or start any part of any app. */
const refused = ['javascript', 'data', 'blob', 'file', 'content', 'intent'];

/** So Android's web pages ask for an app, such as a bank's. Only the address in it counts: the rest could start anything. */
const addressOfIntent = /^intent:(.+)#Intent;(?:.*;)?scheme=([^;]+);.*$/i;

/** Addresses come from banners and web pages, too: what is left opens an app that the customer has. */
export function safeUrl(url: string) {
  const address = url.trim().replace(addressOfIntent, '$2:$1');
  const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(address)?.[1]?.toLowerCase();
  if (!scheme || refused.includes(scheme)) throw new Error('This kind of address is not opened');
  return address;
}

/** A "#" in a code such as *101# would end the address. */
export const phoneUrl = (number: string) => `tel:${encodeURIComponent(number).replace('%2B', '+')}`;

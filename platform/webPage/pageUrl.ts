/** Android's web view draws no PDF, and would stay empty. */
export const isDocument = (url: string) => /\.pdf([?#]|$)/i.test(url);

/** What a web view may load by itself; everything else goes to the system or is not opened. */
export const isPage = (url: string) => /^(https?|about|blob|data):/i.test(url) && !isDocument(url);

export const hasWebHost = (url: string) => /^https?:\/\//i.test(url);

/** Addresses come from messages, banners and articles, too: only web pages may open inside the app. */
export const isWebAddress = (url: unknown): url is string =>
  typeof url === 'string' && (hasWebHost(url) || url.startsWith('/'));

/** Whatever else gets here ("javascript:…") must not run inside the app. */
export const pageUrl = (url: string) => (isWebAddress(url) ? url : 'about:blank');

/** Where a page that asks for an app in Android's way leads whoever has not got the app. */
export function pageWithoutApp(url: string) {
  const [, address = ''] = /^intent:.*;S\.browser_fallback_url=([^;]+)/i.exec(url) ?? [];
  const page = decodeURIComponent(address);
  if (!hasWebHost(page)) throw new Error('It leads nowhere');
  return page;
}

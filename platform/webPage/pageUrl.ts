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

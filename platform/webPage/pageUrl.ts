/** Android's web view draws no PDF, and would stay empty. */
export const isDocument = (url: string) => /\.pdf([?#]|$)/i.test(url);

/** What a web view may load by itself; everything else is for the system, or for nobody. */
export const isPage = (url: string) => /^(https?|about|blob|data):/i.test(url) && !isDocument(url);

/** Addresses come from outside, too: one that is no web page ("javascript:…") must not run inside the app. */
export const pageUrl = (url: string) => (/^(https?:\/\/|\/)/i.test(url) ? url : 'about:blank');

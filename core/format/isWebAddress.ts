/** Addresses come from messages, banners and articles, too: only web pages may open inside the app. */
export const isWebAddress = (url: unknown): url is string =>
  typeof url === 'string' && /^(https?:\/\/|\/)/i.test(url);

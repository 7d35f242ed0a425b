import { device, isSimulated, isSteered } from '../simulatedDevice';
import { phoneUrl, safeUrl } from './safeUrl';
import type { IntentOptions } from './types';

export type { IntentOptions } from './types';

/** Some systems that the app hands things to do not exist beside a browser. */
const beyondBrowser = () => Promise.reject(new Error('A browser cannot open this'));

const record = (what: string) => {
  device.opened.push(what);
  return Promise.resolve();
};

/** The operator's pages may lie beside the app. */
const withOrigin = (url: string) => (url.startsWith('/') ? globalThis.location.origin + url : url);

/** Pages, and what a phone's browser hands to its dialler, mail, maps and store. */
const opens = (url: string) => /^(https?|tel|sms|mailto|geo|market):/i.test(url);

export async function openUrl(url: string): Promise<void> {
  const safe = safeUrl(withOrigin(url));
  if (isSimulated) await record(safe);
  if (isSteered) return;
  if (/^https?:/i.test(safe)) window.open(safe, '_blank', 'noopener');
  else if (opens(safe)) window.location.assign(safe);
  else if (!isSimulated) await beyondBrowser();
}

export const canOpenUrl = (url: string): Promise<boolean> => Promise.resolve(opens(safeUrl(url)));

export const openPhone = (number: string): Promise<void> => openUrl(phoneUrl(number));

export const openIntent = (action: string, _options: IntentOptions = {}): Promise<void> =>
  isSimulated ? record(action) : beyondBrowser();

export const openMailApp = (): Promise<void> => openIntent('mail app');

export const openAppSettings = (): Promise<void> => openIntent('app settings');

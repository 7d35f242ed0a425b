/*
 * Compares the simulated store's version with the app's own by number, so that 1.10 is newer than
 * 1.9.
 */
import { appVersion } from '../deviceInfo/index.web';
import { device } from '../simulatedDevice';

export const isNewerInStore = (): Promise<boolean> =>
  Promise.resolve((device.storeVersion ?? '').localeCompare(appVersion, 'en', { numeric: true }) > 0);

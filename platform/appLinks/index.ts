import { startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';

import { phoneUrl, safeUrl } from './safeUrl';
import type { IntentOptions } from './types';

export type { IntentOptions } from './types';

/** Hands an address to the system; rejects when nothing opens it. */
export const openUrl = async (url: string): Promise<void> => void (await Linking.openURL(safeUrl(url)));

/** Whether an app for this address is installed. */
export const canOpenUrl = async (url: string): Promise<boolean> => Linking.canOpenURL(safeUrl(url));

/** Opens the dialler with a number or a code such as *101#. */
export const openPhone = (number: string): Promise<void> => openUrl(phoneUrl(number));

/**
 * Android's FLAG_ACTIVITY_NEW_TASK and FLAG_GRANT_READ_URI_PERMISSION: what opens stands beside this app, not on top of its
 * screens, and may read the file that it is handed.
 */
const FLAGS = 0x10000000 | 1;

/** Rejects when no app does it. */
export const openIntent = async (action: string, options: IntentOptions = {}): Promise<void> =>
  void (await startActivityAsync(action, { ...options, flags: FLAGS }));

/** Opens the inbox of the mail app. */
export const openMailApp = (): Promise<void> =>
  openIntent('android.intent.action.MAIN', { category: 'android.intent.category.APP_EMAIL' });

/** Opens the app's own page in the system's settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();

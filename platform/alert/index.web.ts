/*
 * Queues alerts for the app to draw itself. The hook renders again when another alert comes to the
 * front; until then `firstAlert` returns the same object, as `useSyncExternalStore` needs.
 */
import { useSyncExternalStore } from 'react';

import { addAlert, firstAlert, onQueueChange } from './alertQueue';
import type { AlertButton, SystemAlert } from './types';

export { closeAlerts } from './alertQueue';
export type { AlertButton, SystemAlert } from './types';

export const showSystemAlert = (title: string, message?: string, buttons?: AlertButton[]): void =>
  addAlert(title, message, buttons);

export const useSystemAlert = (): SystemAlert | null => useSyncExternalStore(onQueueChange, firstAlert);

import { Alert, AppState } from 'react-native';

import type { AlertButton, SystemAlert } from './types';

export type { AlertButton, SystemAlert } from './types';

const late = new Set<() => void>();

/** With no buttons the system adds its own. Android forgets an alert that is asked for while another app is in front. */
export function showSystemAlert(title: string, message?: string, buttons?: AlertButton[]): void {
  const show = () => Alert.alert(title, message, buttons);
  if (AppState.currentState !== 'background') return show();
  late.add(show);
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    subscription.remove();
    if (late.delete(show)) show();
  });
}

/** The system closes no dialog that stands: the next one takes its place. */
export const closeAlerts = (_spared: readonly string[]): void => late.clear();

/** The alert to draw: none here, the system draws its own. */
export const useSystemAlert = (): SystemAlert | null => null;

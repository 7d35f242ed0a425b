import { Alert } from 'react-native';

import type { AlertButton, SystemAlert } from './types';

export type { AlertButton, SystemAlert } from './types';

/** With no buttons the system adds its own. */
export const showSystemAlert = (title: string, message?: string, buttons?: AlertButton[]): void =>
  Alert.alert(title, message, buttons);

/** The alert to draw: none here, the system draws its own. */
export const useSystemAlert = (): SystemAlert | null => null;

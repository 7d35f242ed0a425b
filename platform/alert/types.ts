export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

/** An alert that the app draws itself, where the system has none. */
export interface SystemAlert {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
  /** Closes the alert, then does what the button says. */
  press: (button: AlertButton) => void;
}

import type { ReactNode } from 'react';

export interface TarvikToastProps {
  title: string;
  onPress?: () => void;
}

export interface NoInternetToastProps {
  label: string;
  /** Without it there is no link. */
  buttonLabel?: string;
  onPress?: () => void;
  /** When present, the bar shows its sign before the label. */
  icon?: ReactNode;
}

export interface NotificationToastProps {
  title: string;
  time: string;
  body: string;
  onPress?: () => void;
}

export interface ToastProps {
  TarvikToast: TarvikToastProps;
  NoInternetToast: NoInternetToastProps;
  NotificationToast: NotificationToastProps;
}

export type ToastKind = keyof ToastProps;

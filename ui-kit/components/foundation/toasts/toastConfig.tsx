/*
 * Maps each kind of toast to the component that draws it. isVisible is passed after the spread, so
 * the request's own flag wins over one in its props.
 */
import type { ReactElement } from 'react';

import { NoInternetToast, NotificationToast, TarvikToast } from './toasts';
import type { ToastKind, ToastProps } from './toastTypes';

interface ToastRequest<Props> {
  props: Props;
  isVisible: boolean;
}

/**
 * Keyed by ToastKind, so a kind added to ToastProps does not compile until it is drawn here.
 */
type ToastConfig = { [Kind in ToastKind]: (request: ToastRequest<ToastProps[Kind]>) => ReactElement };

/** How each kind of toast is drawn. */
export const toastConfig: ToastConfig = {
  TarvikToast: ({ props, isVisible }) => <TarvikToast {...props} isVisible={isVisible} />,
  NoInternetToast: ({ props, isVisible }) => <NoInternetToast {...props} isVisible={isVisible} />,
  NotificationToast: ({ props, isVisible }) => <NotificationToast {...props} isVisible={isVisible} />,
};

import Toast, { type ToastShowParams } from 'react-native-toast-message';

let lasting: ToastShowParams | undefined;

/** Shows a toast until the function that it gives is called. Another may take its place meanwhile, but not for good. */
export function keepToast(toast: ToastShowParams) {
  lasting = { ...toast, autoHide: false };
  Toast.show(lasting);
  return () => {
    lasting = undefined;
    Toast.hide();
  };
}

/** Runs whenever a toast goes. The next one slides in only when that has been drawn. */
export const showLastingToast = () => {
  setTimeout(() => lasting && Toast.show(lasting));
};

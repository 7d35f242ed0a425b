import { keepToast, toastConfig } from '../foundation';
import { announceLater } from './announceLater';

let close: (() => void) | undefined;

export const closeConfirmation = () => close?.();

/** Says that something was done, until the customer closes it or the session ends. */
export function confirmDone(title: string) {
  closeConfirmation();
  close = keepToast(
    toastConfig.TarvikToast({ props: { title, onPress: closeConfirmation }, isVisible: true }),
  );
  announceLater(title);
}

import type { ScrollView } from 'react-native';

const controls = ':is(button:not([disabled]), input, a[href], iframe, [tabindex="0"]):not([tabindex="-1"])';

/** Lets the keyboard stop at a scrolling area with no control in it: it could not be scrolled otherwise. */
export function updateScrollStop(scroll: Pick<ScrollView, 'getScrollableNode'> | null): void {
  const area = scroll?.getScrollableNode() as HTMLElement | undefined;
  if (area?.querySelector(controls)) area.removeAttribute('tabindex');
  else area?.setAttribute('tabindex', '0');
}

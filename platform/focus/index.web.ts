import type { KeyboardEvent } from 'react';
import type { ScrollView } from 'react-native';

const steps: Partial<Record<string, number>> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

function onKeyDown(event: KeyboardEvent<HTMLElement>) {
  const step = steps[event.key];
  if (!step) return;
  const options = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="radio"]')];
  const index = options.indexOf(event.target as HTMLElement);
  const next = options[(index + step + options.length) % options.length];
  if (index < 0 || !next) return;
  event.preventDefault();
  next.focus();
  next.click();
}

/** In a browser, the arrow keys choose the next option of a group. */
export const arrowKeys: object = { onKeyDown };

const controls = ':is(button:not([disabled]), input, a[href], iframe, [tabindex="0"]):not([tabindex="-1"])';

/** Lets the keyboard stop at a scrolling area with no control in it: it could not be scrolled otherwise. */
export function updateScrollStop(scroll: Pick<ScrollView, 'getScrollableNode'> | null): void {
  const area = scroll?.getScrollableNode() as HTMLElement | undefined;
  if (area?.querySelector(controls)) area.removeAttribute('tabindex');
  else area?.setAttribute('tabindex', '0');
}

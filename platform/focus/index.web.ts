import type { KeyboardEvent } from 'react';
import type { ScrollView } from 'react-native';

const steps: Partial<Record<string, number>> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

function onKeyDown(event: KeyboardEvent<HTMLElement>) {
  const options = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="radio"]')];
  const index = options.indexOf(event.target as HTMLElement);
  if (index < 0) return;
  // The browser goes on from the group's edge: the button after a thousand numbers is one press away.
  if (event.key === 'Tab') return options.at(event.shiftKey ? 0 : -1)?.focus({ preventScroll: true });

  const step = steps[event.key];
  // Not on from the last to the first: more of a long list may only be drawn in a moment.
  const next = step && options[index + step];
  if (!next) return;
  event.preventDefault();
  next.focus();
  next.click();
}

/** In a browser, the arrow keys choose the next option of a group, and Tab leaves it. */
export const arrowKeys: object = { onKeyDown };

const controls = ':is(button:not([disabled]), input, a[href], iframe, [tabindex="0"]):not([tabindex="-1"])';

/** Lets the keyboard stop at a scrolling area with no control in it: it could not be scrolled otherwise. */
export function updateScrollStop(scroll: Pick<ScrollView, 'getScrollableNode'> | null): void {
  const area = scroll?.getScrollableNode() as HTMLElement | undefined;
  if (area?.querySelector(controls)) area.removeAttribute('tabindex');
  else area?.setAttribute('tabindex', '0');
}

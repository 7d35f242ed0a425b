import type { KeyboardEvent } from 'react';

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

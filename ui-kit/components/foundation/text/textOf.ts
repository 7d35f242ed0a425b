import { Children, type ReactNode } from 'react';

const isText = (part: unknown): part is string | number =>
  typeof part === 'string' || typeof part === 'number';

/** The text that children make up, also in several pieces ("Zapłać {amount}"); undefined when there is more than text. */
export function textOf(children: ReactNode): string | undefined {
  const parts = Children.toArray(children);
  return parts.length > 0 && parts.every(isText) ? parts.join('') : undefined;
}

import { isValidElement, type ReactNode } from 'react';

type Holder = { children?: ReactNode };

/** The readable text of what a component holds, nested elements included. Neighbouring elements are parted by a blank. */
export function extractTextFromChildren(children: ReactNode): string {
  if (typeof children === 'string' || typeof children === 'number') return String(children);
  if (isValidElement<Holder>(children)) return extractTextFromChildren(children.props.children);
  if (!Array.isArray(children)) return '';
  return (children as ReactNode[]).reduce<string>((text, child, position) => {
    const next = extractTextFromChildren(child);
    const isParted = isValidElement(child) && isValidElement((children as ReactNode[])[position - 1]);
    return isParted && /\S$/.test(text) && /^\S/.test(next) ? `${text} ${next}` : text + next;
  }, '');
}

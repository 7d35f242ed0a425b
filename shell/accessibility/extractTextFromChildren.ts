import { isValidElement, type ReactNode } from 'react';

/** The readable text of what a component holds, nested elements included. A blank parts an element from the next. */
export function extractTextFromChildren(children: ReactNode): string {
  if (typeof children === 'string' || typeof children === 'number') return String(children);
  if (isValidElement<{ children?: ReactNode }>(children))
    return extractTextFromChildren(children.props.children);
  if (!Array.isArray(children)) return '';

  let text = '';
  let followsElement = false;
  for (const child of children as ReactNode[]) {
    const next = extractTextFromChildren(child);
    if (!next) continue;
    const isElement = isValidElement(child);
    text += followsElement && isElement && !/\s$/.test(text) ? ` ${next}` : next;
    followsElement = isElement;
  }
  return text;
}

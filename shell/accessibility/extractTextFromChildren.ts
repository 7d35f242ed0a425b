import { isValidElement, type ReactNode } from 'react';

/** The readable text of what a component holds, nested elements included. */
export function extractTextFromChildren(children: ReactNode): string {
  if (typeof children === 'string' || typeof children === 'number') return String(children);
  if (Array.isArray(children)) return children.map(extractTextFromChildren).join('');
  if (isValidElement<{ children?: ReactNode }>(children))
    return extractTextFromChildren(children.props.children);
  return '';
}

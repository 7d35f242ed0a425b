import type { parseDocument } from 'htmlparser2';
import { lazy, Suspense, type ReactNode } from 'react';

import type { UnorderedListProps } from './UnorderedList';

export type MarkupNode = ReturnType<typeof parseDocument>['children'][number];

export interface ParseableUnorderedListProps extends Omit<UnorderedListProps, 'children'> {
  /** Text in which `<li>` marks an item and `<b>` bold words; other tags are dropped with their content. */
  text?: string;
  customRenderer?: (node: MarkupNode, position: number) => ReactNode;
}

// The parser weighs more than the rest of the kit's parts together: it comes with the first list.
const ParsedList = lazy(async () => ({ default: (await import('./ParsedList')).ParsedList }));

export function ParseableUnorderedList(props: ParseableUnorderedListProps) {
  if (!props.text) return null;
  return (
    <Suspense fallback={null}>
      <ParsedList {...props} />
    </Suspense>
  );
}

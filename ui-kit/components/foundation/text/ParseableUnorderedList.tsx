import type { parseDocument } from 'htmlparser2';
import type { ReactNode } from 'react';

import { latePart } from '../waiting/latePart';
import type { UnorderedListProps } from './UnorderedList';

export type MarkupNode = ReturnType<typeof parseDocument>['children'][number];

export interface ParseableUnorderedListProps extends Omit<UnorderedListProps, 'children'> {
  /** Text in which `<li>` marks an item and `<b>` bold words; other tags are dropped with their content. */
  text?: string;
  customRenderer?: (node: MarkupNode, position: number) => ReactNode;
}

// The parser weighs more than the rest of the kit's parts together: it comes with the first list.
const ParsedList = latePart(
  async () => (await import('./ParsedList')).ParsedList,
  () => null,
);

export const ParseableUnorderedList = (props: ParseableUnorderedListProps) =>
  props.text ? <ParsedList {...props} /> : null;

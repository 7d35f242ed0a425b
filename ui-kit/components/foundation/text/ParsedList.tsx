/*
 * Turns a marked-up string into a bulleted list. The parser yields a tree, a renderer draws its
 * top-level nodes, and `UnorderedList` takes the content out of each element and sets it beside a
 * bullet of its own.
 */
import { parseDocument } from 'htmlparser2';
import type { ReactNode } from 'react';

import { Typography } from './Typography';
import { UnorderedList, UnorderedListItem, type UnorderedListProps } from './UnorderedList';

type MarkupNode = ReturnType<typeof parseDocument>['children'][number];

export interface ParsedListProps extends Omit<UnorderedListProps, 'children'> {
  /** Text in which `<li>` marks an item and `<b>` bold words; other tags are dropped with their content. */
  text?: string;
  /**
   * Called for the top-level nodes alone: what lies within them is then the custom renderer's own
   * task.
   */
  customRenderer?: (node: MarkupNode, position: number) => ReactNode;
}

/**
 * Calls itself for nested nodes, so bold words within an item keep their place between the plain
 * ones. The position among siblings serves as the key.
 */
function drawNode(node: MarkupNode, position: number): ReactNode {
  if ('data' in node) return node.data;
  if (!('name' in node)) return null;
  const content = node.children.map(drawNode);
  if (node.name === 'li') return <UnorderedListItem key={`ul-${position}`}>{content}</UnorderedListItem>;
  if (node.name !== 'b') return null;
  return (
    <Typography key={`b-${position}`} variant="bodyMedium2">
      {content}
    </Typography>
  );
}

export const ParsedList = ({ text = '', customRenderer = drawNode, ...props }: ParsedListProps) => (
  <UnorderedList {...props}>{parseDocument(text).children.map(customRenderer)}</UnorderedList>
);

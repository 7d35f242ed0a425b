import { parseDocument } from 'htmlparser2';
import type { ReactNode } from 'react';

import type { MarkupNode, ParseableUnorderedListProps } from './ParseableUnorderedList';
import { Typography } from './Typography';
import { UnorderedList, UnorderedListItem } from './UnorderedList';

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

export const ParsedList = ({
  text = '',
  customRenderer = drawNode,
  ...props
}: ParseableUnorderedListProps) => (
  <UnorderedList {...props}>{parseDocument(text).children.map(customRenderer)}</UnorderedList>
);

import { ElementType, parseDocument } from 'htmlparser2';

import { TextLink } from '@/ui-kit';

const parse = (html: string) => parseDocument(html).children;
type Node = ReturnType<typeof parse>[number];

const textOf = (node?: Node) => (node?.type === ElementType.Text ? node.data : undefined);

/** The runs of a text with its links, to stand inside a small `Typography`. Other markup is left out. */
export const drawLinks = (html: string, open: (url?: string) => void) =>
  parse(html).map((node, position) => {
    if (node.type !== ElementType.Tag) return textOf(node);
    const text = textOf(node.children.find(({ type }) => type === ElementType.Text));
    if (text === undefined) return null;
    return (
      <TextLink key={position} variant="bodySmall1" onPress={() => open(node.attribs['href'])}>
        {text}
      </TextLink>
    );
  });

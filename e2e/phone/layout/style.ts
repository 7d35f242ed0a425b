/*
 * Translates React Native style properties into calls on a Yoga node. Plain lengths pass through
 * as they are, while sides, gaps and words are first looked up among the engine's constants by a
 * name put together from the tables. All of them end in one helper, which builds the setter's name
 * and skips what is not set, so the node keeps its defaults there.
 */
import type { Node, Yoga } from 'yoga-layout/load';

const LENGTHS = [
  ...['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'aspectRatio'],
  ...['flex', 'flexGrow', 'flexShrink', 'flexBasis'],
];
const EDGES = {
  '': 'ALL',
  Left: 'LEFT',
  Right: 'RIGHT',
  Top: 'TOP',
  Bottom: 'BOTTOM',
  Start: 'START',
  End: 'END',
  Horizontal: 'HORIZONTAL',
  Vertical: 'VERTICAL',
  Inline: 'HORIZONTAL',
  Block: 'VERTICAL',
};
const GAPS = { gap: 'ALL', rowGap: 'ROW', columnGap: 'COLUMN' };
/** What is set by a word, and how the engine's words begin. */
const WORDS = {
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  alignContent: 'ALIGN',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  display: 'DISPLAY',
  position: 'POSITION_TYPE',
};

/** Hands a view's style to the layout engine, as React Native does. */
export function styleNode(yoga: Yoga, node: Node, properties: Record<string, unknown>) {
  const known = yoga as unknown as Record<string, number>;
  const setters = node as unknown as Record<string, (...details: unknown[]) => void>;
  const set = (name: string, value: unknown, edge?: number) => {
    // The check for auto covers minWidth, maxHeight and their like, but also margin, whose name
    // begins differently after the m, is left alone: margin may be auto.
    if (value === null || value === undefined || (value === 'auto' && /^m(in|ax)/.test(name))) return;
    // The edge or gutter goes before the value: marginLeft of 8 becomes setMargin(EDGE_LEFT, 8).
    setters[`set${name[0]!.toUpperCase()}${name.slice(1)}`]!(...(edge === undefined ? [] : [edge]), value);
  };

  for (const name of LENGTHS) set(name, properties[name]);
  for (const [side, word] of Object.entries(EDGES)) {
    const edge = known[`EDGE_${word}`];
    set('margin', properties[`margin${side}`], edge);
    set('padding', properties[`padding${side}`], edge);
    set('border', properties[`border${side}Width`], edge);
    // Offsets are named unlike margins: the groups are inset, insetInline and insetBlock, but a
    // single side is plain left or top.
    const isGroup = ['', 'Inline', 'Block'].includes(side);
    set('position', properties[isGroup ? `inset${side}` : side.toLowerCase()], edge);
  }
  for (const [name, word] of Object.entries(GAPS)) set('gap', properties[name], known[`GUTTER_${word}`]);
  for (const [name, beginning] of Object.entries(WORDS)) {
    const word = properties[name] as string | undefined;
    // For justifyContent, space-between becomes JUSTIFY_SPACE_BETWEEN.
    const value = word && known[`${beginning}_${word.toUpperCase().replaceAll('-', '_')}`];
    set(name === 'position' ? 'positionType' : name, value);
  }
}

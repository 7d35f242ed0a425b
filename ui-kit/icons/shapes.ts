import { fixed, type Paint, type Shape } from './createIcon';
import { glyphs } from './glyphs';

export type GlyphName = keyof typeof glyphs;

/** A glyph of the grid of 24, grown to a square of `side`, with a line of the given width. */
export const glyph = (name: GlyphName, paint: Paint, side = 24, line = 2, x = 0, y = 0): Shape => ({
  d: glyphs[name],
  paint,
  line,
  at: [x, y, side / 24],
});

const circlePath = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0 ${r} ${r} 0 1 0-${2 * r} 0`;

export const disc = (paint: Paint, r: number, x = r, y = r): Shape => ({ d: circlePath(x, y, r), paint });
export const ring = (paint: Paint, r: number, line: number, x = r + line / 2, y = x): Shape => ({
  d: circlePath(x, y, r),
  paint,
  line,
});

/** The usual round icon: a glyph in the middle of a disc of 36. */
export const onDisc = (name: GlyphName, mark = fixed('foreground'), ground = fixed('background')) => [
  disc(ground, 18),
  glyph(name, mark, 24, 2, 6, 6),
];

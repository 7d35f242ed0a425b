import { glyphs } from './glyphs';
import { colorOr, fixed, type Paint } from './paint';

export interface Shape {
  d: string;
  paint: Paint;
  /** Width of the line; a shape without one is filled. */
  line?: number;
  /** The inside of the line is filled as well. */
  isSolid?: boolean;
  /** Where a drawing made for another grid goes. */
  at?: readonly [x: number, y: number, scale: number];
}

export type GlyphName = keyof typeof glyphs;

/** A glyph of the grid of 24, grown to a square of `side`, with a line of the given width. */
export const glyph = (name: GlyphName, paint: Paint, side = 24, line = 2, x = 0, y = x): Shape => ({
  d: glyphs[name],
  paint,
  line,
  at: [x, y, side / 24],
});

const circle = (r: number, x: number, y: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0 ${r} ${r} 0 1 0-${2 * r} 0`;

export const disc = (paint: Paint, r: number, x = r, y = x): Shape => ({ d: circle(r, x, y), paint });
export const ring = (paint: Paint, r: number, line: number, x = r + line / 2, y = x): Shape => ({
  d: circle(r, x, y),
  paint,
  line,
});

/** A glyph in the middle of a disc of 36. */
export const onDisc = (name: GlyphName, mark = colorOr('foreground'), ground = fixed('background')) => [
  disc(ground, 18),
  glyph(name, mark, 24, 2, 6),
];

/** A glyph in the middle of a ring of 64: the signs of result screens. */
export const inRing = (name: GlyphName, paint: Paint) => [ring(paint, 30, 4), glyph(name, paint, 40, 4, 12)];

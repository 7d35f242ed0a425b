/*
 * Makes icons for controls, such as arrows, a cross and the plus and minus of a counter, by
 * handing `createIcon` a view box and a list of shapes. The components are made once, when the
 * module loads; colours are settled later, when an icon is drawn, by the paint given to the shape.
 * Two small helpers, `arrow` and `counter`, keep the icons of a pair alike in everything but sign
 * and colour.
 */
import { createIcon } from './createIcon';
import { colorOr, fillOr, fixed, textColor, type Paint } from './paint';
import { glyph, ring, type GlyphName } from './shapes';

const box = { viewBox: '0 0 24 24' };
const base = colorOr('foreground');
const text = fixed(textColor);

/**
 * `createIcon` puts `defaultFill` into the props before the paints run, so `base` receives a fill
 * even where the caller gives none.
 */
const arrow = (name: GlyphName) =>
  createIcon({ ...box, defaultFill: 'contrastGreen', shapes: [glyph(name, base)] });
export const ArrowBackwardIcon = arrow('arrowLeft');
export const ArrowForwardIcon = arrow('arrowRight');
/**
 * Without `isSolid` a shape that has a line gets the fill 'none', and only the outline would show.
 */
export const PlayIcon = createIcon({
  ...box,
  shapes: [{ ...glyph('play', colorOr('background')), isSolid: true }],
});
export const StopIcon = createIcon({ ...box, shapes: [glyph('pause', fillOr('background'), 24, 4)] });

export const ChatMessageIcon = createIcon({ ...box, shapes: [glyph('message', colorOr('background'))] });
export const CloseIcon = createIcon({
  ...box,
  size: [24, 24],
  shapes: [glyph('cross', colorOr(textColor))],
});
export const CopyIcon = createIcon({
  ...box,
  shapes: [
    glyph(
      'copy',
      fillOr(({ Typography }) => Typography.contrastGreenTwo),
    ),
  ],
});

export const CheckboxTickIcon = createIcon({
  viewBox: '0 0 16 13',
  shapes: [glyph('tick', base, 20, 2.5, -2.2, -3.7)],
});
export const CrossIcon = createIcon({ viewBox: '0 0 20 20', shapes: [glyph('cross', text, 24, 2, -2)] });
export const InformationSmallIcon = createIcon({
  viewBox: '0 0 10 10',
  shapes: [glyph('info', fixed('background'), 10, 0.9)],
});
/**
 * The sign is 24 high and the box 18: moved up by 3, it loses 3 units at the top and 3 at the
 * bottom.
 */
export const KeyboardBackIcon = createIcon({
  viewBox: '0 0 24 18',
  shapes: [glyph('backspace', text, 24, 2, 0, -3)],
});
export const LeftArrow = createIcon({
  viewBox: '0 0 16 16',
  size: [16, 16],
  isViewBoxFree: true,
  shapes: [glyph('arrowLeft', text, 16, 1.5)],
});
/** Points to the right: it says that a tile or a row leads on. */
export const LeftChevronIcon = createIcon({
  viewBox: '0 0 8 13',
  size: [8, 13],
  shapes: [glyph('chevronRight', colorOr(textColor), 16, 2, -4.2, -1.5)],
});
export const OpenUrlIcon = createIcon({ viewBox: '0 0 18 18', shapes: [glyph('open', text, 18, 1.5)] });

const counter = (name: GlyphName, paint: Paint) =>
  createIcon({
    viewBox: '0 0 18 18',
    size: [18, 18],
    isViewBoxFree: true,
    shapes: [ring(paint, 8, 1.5, 9), glyph(name, paint, 18, 1.5)],
  });
export const CircledAddIcon = counter('plus', fillOr('default'));
export const CircledMinusIcon = counter('minus', fillOr('error'));

export const BlankCircle = createIcon({
  viewBox: '0 0 16 16',
  size: [16, 16],
  shapes: [ring(fillOr('contrastGreen'), 7.5, 1)],
});

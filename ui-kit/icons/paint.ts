import { colorValues, type ColorName, type ReTheme } from '../theme';
import type { IconProps } from './ExtendedSVGIcon';

type Tokens = ReTheme['components'];
/** A colour by its role among the icons' tokens, or found elsewhere in the theme. */
export type Source = keyof Tokens['ExtendedSvgIcon'] | ((tokens: Tokens) => ColorName);
/** Which colour a shape takes. */
export type Paint = (props: IconProps, tokens: Tokens) => string;

export const look = (source: Source, tokens: Tokens) =>
  typeof source === 'function' ? source(tokens) : tokens.ExtendedSvgIcon[source];

export const palette = (name: ColorName) => () => name;
export const textColor = ({ Typography }: Tokens) => Typography.color;

/** Whatever the caller says. */
export const fixed =
  (source: Source): Paint =>
  (_, tokens) =>
    colorValues[look(source, tokens)];

/** The caller's `fill`, else the given one. */
export const fillOr =
  (source: Source): Paint =>
  ({ fill }, tokens) =>
    colorValues[fill || look(source, tokens)];

/** The caller's `colorValue` or `fill`, else the given one. */
export const colorOr =
  (source: Source): Paint =>
  (props, tokens) =>
    props.colorValue ?? fillOr(source)(props, tokens);

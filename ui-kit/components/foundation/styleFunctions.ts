/*
 * Builds one restyle function for each spacing property, so that a styler can turn such props into
 * style. The same list of names feeds the functions and the type of the props, which keeps the two
 * in step.
 */
import { createRestyleFunction, type BaseTheme } from '@shopify/restyle';
import type { FlexStyle } from 'react-native';

/**
 * Without `as const` the names would widen to plain strings, and `Pick` could not choose by them.
 */
const names = [
  'margin',
  'marginTop',
  'marginRight',
  'marginBottom',
  'marginLeft',
  'marginHorizontal',
  'marginVertical',
  'marginStart',
  'marginEnd',
  'padding',
  'paddingTop',
  'paddingRight',
  'paddingBottom',
  'paddingLeft',
  'paddingHorizontal',
  'paddingVertical',
  'paddingStart',
  'paddingEnd',
  'gap',
  'rowGap',
  'columnGap',
] as const;

export type SpacingProps = Pick<FlexStyle, (typeof names)[number]>;

/** Spacing takes any number of points, not only the steps of the scale. */
export const spacing = names.map((property) => createRestyleFunction<BaseTheme, SpacingProps>({ property }));

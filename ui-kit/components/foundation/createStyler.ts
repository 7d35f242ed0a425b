import { composeRestyleFunctions, type RestyleFunctionContainer } from '@shopify/restyle';

import type { ReTheme } from '../../theme';

type Props = Record<string, unknown>;
type StyleFunctions = RestyleFunctionContainer<Props>[];

const MOST_STYLES = 2000;

/**
 * Takes the props that style out of all props. Equal styles are one object, made once for each theme: a list of
 * a thousand rows builds its styles for the first of them only.
 */
export function createStyler<Style extends object>(functions: (StyleFunctions | StyleFunctions[number])[]) {
  const { buildStyle, propertiesMap } = composeRestyleFunctions<ReTheme, Props>(functions as never);
  const isStyle: Record<string, boolean | undefined> = propertiesMap;
  const stylesOf = new WeakMap<ReTheme, Map<string, Style>>();

  return function split(props: Props, theme: ReTheme) {
    const styles = stylesOf.get(theme) ?? new Map<string, Style>();
    stylesOf.set(theme, styles);

    const styling: Props = {};
    const rest: Props = {};
    let key = '';
    for (const name in props) {
      const value = props[name];
      if (!isStyle[name]) rest[name] = value;
      else if (value !== undefined) {
        styling[name] = value;
        key += `${name}:${value as string};`;
      }
    }

    let style = styles.get(key);
    if (!style) {
      if (styles.size > MOST_STYLES) styles.clear();
      style = buildStyle(styling, { theme, dimensions: null }) as Style;
      styles.set(key, style);
    }
    return { style, rest };
  };
}

import {
  color,
  layout,
  opacity,
  typography,
  createVariant,
  type LayoutProps,
  type OpacityProps,
  type TypographyProps as RestyleTypographyProps,
} from '@shopify/restyle';
import type { Ref } from 'react';
import { Text, type TextProps, type TextStyle } from 'react-native';

import { inGoodLines } from '@/core/format';
import { getFontScale, scaleText } from '@/platform/accessibility';
import { accessibilityProps } from '@/platform/accessibility/accessibilityProps';

import { useReTheme, type ColorName, type ReTheme, type TextVariant } from '../../../theme';
import { createStyler } from '../createStyler';
import { spacing, type SpacingProps } from '../styleFunctions';
import { wholeWords } from './wholeWords';

type TextStyleProps = LayoutProps<ReTheme> &
  OpacityProps<ReTheme> &
  RestyleTypographyProps<ReTheme> &
  SpacingProps;

export interface TypographyProps extends TextStyleProps, Omit<TextProps, keyof TextStyleProps> {
  variant?: TextVariant;
  color?: ColorName;
  ref?: Ref<Text>;
}

const split = createStyler<TextStyle>([
  color,
  layout,
  opacity,
  typography,
  spacing,
  createVariant({ themeKey: 'textVariants' }),
]);

const LARGE = 24;

function readable(text: string) {
  const lines = inGoodLines(text);
  return lines.includes('-') ? wholeWords(lines) : lines;
}

/** Text in one of the theme's variants. It follows the customer's font size, large text less than small. */
export function Typography({
  allowFontScaling = true,
  style: ownStyle,
  children,
  ...props
}: TypographyProps) {
  const theme = useReTheme();
  const size = props.fontSize ?? theme.textVariants[props.variant ?? 'bodySmall1'].fontSize;
  const cap = size >= LARGE ? 1.3 : 1.5;
  const { style, rest } = split(
    {
      // A browser would not shrink a text below its longest word, a phone does.
      ...(props.flexShrink || props.flex ? { minWidth: 0 } : undefined),
      ...props,
      variant: props.variant ?? 'defaults',
      fontSize: allowFontScaling ? size * Math.min(getFontScale(), cap) : size,
      color: props.color ?? theme.components.Typography.color,
    },
    theme,
  );
  const multiplier = allowFontScaling ? cap : 1;
  return (
    <Text
      {...accessibilityProps(rest)}
      maxFontSizeMultiplier={multiplier}
      // Without it a phone does not end a line within a word, wherever the text allows it.
      android_hyphenationFrequency={getFontScale() > 1 ? 'normal' : undefined}
      style={scaleText(ownStyle ? [style, ownStyle] : style, multiplier)}
    >
      {typeof children === 'string' ? readable(children) : children}
    </Text>
  );
}

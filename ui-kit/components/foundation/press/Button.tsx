/*
 * Draws every button from one component that gets its colours as `theming`; the exported wrappers
 * only pick their tokens from the current theme. While loading, a skeleton takes the place of the
 * button and tells that it is busy and disabled. Otherwise a touchable lies in a box, and a press
 * closes the keyboard before it calls `onPress`. Children that are text become one label in the
 * button's typography, and others are drawn as they come.
 */
import type { ReactNode, Ref } from 'react';
import { Keyboard, type View } from 'react-native';

import { useReTheme, type ButtonTokens } from '../../../theme';
import { Box, type BoxProps } from '../Box';
import { SkeletonButton } from '../waiting/SkeletonButton';
import { textOf } from '../text/textOf';
import { TouchableOpacity } from './TouchableOpacity';
import { Typography, type TypographyProps } from '../text/Typography';

/**
 * The box's own `ref` is left out because the one declared below points to the touchable inside
 * it.
 */
export interface ButtonProps extends Omit<BoxProps, 'ref'> {
  children?: ReactNode;
  onPress?: () => unknown;
  disabled?: boolean;
  isLoading?: boolean;
  withoutRadius?: boolean;
  _typography?: TypographyProps;
  /** Reaches the touchable element, so that a screen can move the screen reader there. */
  ref?: Ref<View>;
}

interface ThemedButtonProps extends ButtonProps {
  theming: ButtonTokens;
}

export function Button({
  theming,
  children,
  onPress,
  disabled = false,
  isLoading = false,
  withoutRadius = false,
  _typography,
  accessibilityLabel,
  accessibilityHint,
  ref,
  ...boxProps
}: ThemedButtonProps) {
  // Pieces such as 'Zapłać ', 20 and ' zł' become one string. Undefined means that the children
  // are not plain text; they are then drawn as given, without `color` or `_typography`.
  const label = textOf(children);
  // Has to come before the disabled case, so that a button in both states is told as busy, too.
  // `onPress` is not handed on, so a press does nothing meanwhile, and the label keeps the
  // button's name.
  if (isLoading) {
    return (
      <SkeletonButton
        {...boxProps}
        accessible
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel ?? label}
        accessibilityState={{ busy: true, disabled: true }}
      />
    );
  }

  const { background, border, color } = disabled ? theming.disabled : theming;
  const press = () => {
    Keyboard.dismiss();
    return onPress?.();
  };

  // `accessible` is set outright because `usePressable` would turn it off without an `onPress`: a
  // disabled button stays within reach of a screen reader, while `focusable` takes it out of the
  // keyboard's order.
  return (
    <Box {...boxProps}>
      <TouchableOpacity
        ref={ref}
        style={{ minHeight: 48 }}
        accessible
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        accessibilityState={{ disabled }}
        disabled={disabled}
        focusable={!disabled && Boolean(onPress)}
        activeOpacity={disabled ? 1 : 0.6}
        onPress={!disabled && onPress ? press : undefined}
      >
        <Box
          flexGrow={1}
          minHeight={48}
          paddingVertical={8}
          alignItems="center"
          justifyContent="center"
          backgroundColor={background}
          borderColor={border}
          borderWidth={2}
          borderRadius={withoutRadius ? 0 : 24}
        >
          {label === undefined ? (
            children
          ) : (
            <Typography
              variant="bodyLarge2"
              color={color}
              alignSelf="stretch"
              marginHorizontal={8}
              textAlign="center"
              accessible={false}
              {..._typography}
            >
              {label}
            </Typography>
          )}
        </Box>
      </TouchableOpacity>
    </Box>
  );
}

/** The filled main action of a screen. */
export const PrimaryButton = (props: ButtonProps) => (
  <Button {...props} theming={useReTheme().components.PrimaryButton} />
);

/**
 * `theming` stands after the spread, so no prop of the caller can replace the tokens.
 */
export const SecondaryButton = (props: ButtonProps) => (
  <Button {...props} theming={useReTheme().components.SecondaryButton} />
);

/** The outlined action inside an information tile. */
export const InformationButton = (props: ButtonProps) => (
  <Button {...props} theming={useReTheme().components.InformationButton} />
);

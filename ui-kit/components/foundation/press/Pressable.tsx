/*
 * Joins the plain pressable with `usePressable`, which gives it a role, its focus handling and the
 * ring drawn after the children. `PressableBox` splits its props: the press and what a screen
 * reader is told go to the pressable, the rest to the box inside.
 */
import type { ReactNode } from 'react';
import type { PressableProps as PlainProps } from 'react-native';

import { Box, type BoxProps } from '../Box';
import { PlainPressable } from './touch';
import { usePressable } from './usePressable';

/**
 * `hitSlop` is not accepted, as on a phone `PlainPressable` works it out from the layout.
 */
export interface PressableProps extends Omit<PlainProps, 'children' | 'hitSlop'> {
  children?: ReactNode;
}

export function Pressable({ children, ...props }: PressableProps) {
  const { ring, control } = usePressable(props);
  return (
    <PlainPressable {...control}>
      {children}
      {ring}
    </PlainPressable>
  );
}

export interface PressableBoxProps extends BoxProps {
  onPress?: () => void;
}

/** A box that fills its space and can be pressed. */
export function PressableBox({
  onPress,
  accessibilityLabel,
  accessibilityRole,
  accessibilityState,
  ...props
}: PressableBoxProps) {
  return (
    <Pressable
      onPress={onPress}
      style={{ flex: 1 }}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      accessibilityState={accessibilityState}
    >
      <Box {...props} />
    </Pressable>
  );
}

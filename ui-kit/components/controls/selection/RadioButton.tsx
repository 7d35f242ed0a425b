import { memo, type ReactNode } from 'react';

import { useReTheme } from '../../../theme';
import { Box, Center, Column, Pressable, Row } from '../../foundation';
import { useRadioGroup, type RadioValue } from './RadioGroupContext';

export interface RadioButtonProps {
  value?: RadioValue;
  active?: boolean;
  onPress?: (value: RadioValue) => void;
  /** Draws the option in its own frame. */
  framed?: boolean;
  /** Needed where the content does not say it in words. */
  accessibilityLabel?: string;
  children: ReactNode;
}

/** Drawn anew only when it is chosen or no longer chosen: a group may hold hundreds. */
const Option = memo(function Option({
  value,
  active,
  onPress,
  framed,
  accessibilityLabel,
  children,
}: RadioButtonProps) {
  const tokens = useReTheme().components.RadioButton;
  const frame = framed
    ? ({
        borderRadius: 4,
        // The frame grows inwards, so that nothing moves.
        padding: active ? 8 : 10,
        width: '100%',
        marginTop: 10,
        borderWidth: active ? 4 : 2,
        borderColor: active ? tokens.frame.active : tokens.frame.inactive,
      } as const)
    : {};

  return (
    <Box {...frame}>
      <Pressable
        onPress={() => {
          if (value) onPress?.(value);
        }}
        accessibilityRole="radio"
        accessibilityState={{ checked: active }}
        accessibilityLabel={accessibilityLabel}
        style={{ minHeight: 44, justifyContent: 'center' }}
      >
        <Row>
          <Column justifyContent="center">
            <Center
              width={22}
              height={22}
              borderRadius={11}
              borderWidth={2}
              borderColor={tokens.iconBorder}
              marginRight={12}
            >
              {active ? <Box width={10} height={10} borderRadius={5} backgroundColor={tokens.icon} /> : null}
            </Center>
          </Column>
          <Column flex={1}>{children}</Column>
        </Row>
      </Pressable>
    </Box>
  );
});

/** An option. Inside a group the group decides whether it is chosen, how it looks and what a press does. */
export const RadioButton = memo(function RadioButton({
  framed,
  onPress,
  active,
  ...option
}: RadioButtonProps) {
  const group = useRadioGroup();
  if (!group) return <Option framed={framed} onPress={onPress} active={Boolean(active)} {...option} />;
  return (
    <Option
      framed={group.framed}
      onPress={group.onPress}
      active={option.value !== undefined && group.value === option.value}
      {...option}
    />
  );
});

/*
 * Draws one segment, which reports its own `index` when pressed. Since the key is handed back, the
 * parent can give the same function to each segment, and `memo` then skips those whose `active`
 * did not change.
 */
import { memo } from 'react';

import { colorValues, useReTheme } from '../../../theme';
import { Pressable, Typography } from '../../foundation';

export interface SegmentedControlItemProps<Key extends string | number> {
  index: Key;
  translation: string;
  active: boolean;
  onPress: (index: Key) => void;
}

function Segment<Key extends string | number>({
  index,
  translation,
  active,
  onPress,
}: SegmentedControlItemProps<Key>) {
  // These are colour names from the theme. A plain style needs the colour itself, hence
  // `colorValues` there, while `Typography` takes the name.
  const tokens = useReTheme().components.SegmentedControl;
  // For an inactive segment the second style is `false`, which React Native passes over.
  return (
    <Pressable
      onPress={() => onPress(index)}
      accessibilityState={{ selected: active }}
      style={[
        {
          flexGrow: 1,
          flexShrink: 1,
          minWidth: 44,
          padding: 8,
          alignItems: 'center',
          justifyContent: 'center',
        },
        active && {
          margin: -1,
          borderRadius: 14,
          borderColor: colorValues[tokens.active.border],
          backgroundColor: colorValues[tokens.active.background],
        },
      ]}
    >
      <Typography
        variant="bodySmall1"
        textAlign="center"
        maxWidth="100%"
        color={active ? tokens.active.color : tokens.inactive.color}
      >
        {translation}
      </Typography>
    </Pressable>
  );
}

export const SegmentedControlItem = memo(Segment) as typeof Segment;

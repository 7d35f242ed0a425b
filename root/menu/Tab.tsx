/*
 * Draws one tab and reports a press in two stages: onTouch when the finger comes down, onOpen when
 * the press is complete. It holds no state of its own; the bar tells it whether it is active.
 */
import { memo } from 'react';

import { Box, TouchableOpacity, Typography, useReTheme } from '@/ui-kit';

import type { Area } from './areas';

interface TabProps {
  area: Area;
  title?: string;
  accessibilityLabel?: string;
  isActive: boolean;
  hasDot: boolean;
  /**
   * Both callbacks take the area, so one function can serve every tab. A new function on each
   * drawing would defeat memo.
   */
  onTouch: (area: Area) => void;
  onOpen: (area: Area) => void;
}

/** A press draws two of them anew: the one that was active, and the one that is. */
export const Tab = memo(function Tab({
  area,
  title,
  accessibilityLabel,
  isActive,
  hasDot,
  onTouch,
  onOpen,
}: TabProps) {
  const { bar, indicator } = useReTheme().components.BottomTabs;
  const color = isActive ? bar.active : bar.inactive;
  // The indicator lies 2 above the tab and is 2 high, which covers the bar's upper border exactly.
  // Without a delay on pressing in, onTouch gets the longest possible lead over onOpen.
  return (
    <TouchableOpacity
      style={{ flex: 1 }}
      accessibilityRole="tab"
      accessibilityState={{ selected: isActive }}
      accessibilityLabel={accessibilityLabel}
      delayPressIn={0}
      onPressIn={() => onTouch(area)}
      onPress={() => onOpen(area)}
    >
      {isActive && <Box position="absolute" top={-2} width="100%" height={2} backgroundColor={indicator} />}
      <Box flex={1} alignItems="center" justifyContent="center" paddingVertical={8}>
        <area.Icon size={24} fill={color} notification={hasDot} notificationMarginLeft={25} />
        <Typography variant="bodySmall1" color={color} allowFontScaling={false}>
          {title}
        </Typography>
      </Box>
    </TouchableOpacity>
  );
});

/*
 * Draws one round arrow button, with its icon picked by the direction and its colours taken from
 * the theme. It holds no position and only reports the press; the carousel moves the slides. The
 * memo spares a redraw as long as the parent passes the same handler.
 */
import { memo } from 'react';

import { ArrowBackwardIcon, ArrowForwardIcon } from '../../../icons';
import { useReTheme } from '../../../theme';
import { Center, TouchableOpacity } from '../../foundation';

interface BannerArrowProps {
  direction: 'back' | 'next';
  label: string;
  onPress: () => void;
}

export const BannerArrow = memo(function BannerArrow({ direction, label, onPress }: BannerArrowProps) {
  const { color, background } = useReTheme().components.BannerRotator.Arrow;
  const Icon = direction === 'back' ? ArrowBackwardIcon : ArrowForwardIcon;
  return (
    <TouchableOpacity onPress={onPress} accessibilityLabel={label}>
      {/* It stands on the pictures, whatever their colour. */}
      <Center width={32} height={32} borderRadius={16} margin={6} backgroundColor={background}>
        <Icon width={20} height={20} fill={color} />
      </Center>
    </TouchableOpacity>
  );
});

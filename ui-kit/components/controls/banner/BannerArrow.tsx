import { memo } from 'react';

import { ArrowBackwardIcon, ArrowForwardIcon } from '../../../icons';
import { useReTheme } from '../../../theme';
import { TouchableOpacity } from '../../foundation';

interface BannerArrowProps {
  direction: 'back' | 'next';
  label: string;
  onPress: () => void;
}

export const BannerArrow = memo(function BannerArrow({ direction, label, onPress }: BannerArrowProps) {
  const { color } = useReTheme().components.BannerRotator.Arrow;
  const Icon = direction === 'back' ? ArrowBackwardIcon : ArrowForwardIcon;
  return (
    <TouchableOpacity onPress={onPress} accessibilityLabel={label}>
      <Icon width={24} height={24} margin={10} fill={color} />
    </TouchableOpacity>
  );
});

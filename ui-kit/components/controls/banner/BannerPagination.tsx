/*
 * Draws a row of dots, one for each banner, and the switch that starts and stops the show. It
 * keeps no state: the current index and the play flag come from the carousel, and presses go back
 * to it. The dots are hidden from screen readers and the keyboard, while the switch stays within
 * their reach.
 */
import { memo } from 'react';

import { PlayIcon, StopIcon } from '../../../icons';
import { useReTheme } from '../../../theme';
import { Pressable, Row, TouchableOpacity, Box } from '../../foundation';
import type { BannerItem } from './BannerItem';

interface BannerDotProps {
  index: number;
  isCurrent: boolean;
  isLast: boolean;
  /**
   * Gets the dot's own index, so that one function serves the whole row.
   */
  onPress: (index: number) => void;
}

/**
 * When the slide changes, only the dot that was current and the one that becomes so get new props;
 * the memo skips the others.
 */
const BannerDot = memo(function BannerDot({ index, isCurrent, isLast, onPress }: BannerDotProps) {
  const { Dot } = useReTheme().components.BannerRotator.Pagination;
  return (
    <Pressable onPress={() => onPress(index)} accessible={false} focusable={false}>
      <Box
        width={12}
        height={12}
        borderRadius={6}
        borderWidth={2}
        backgroundColor={Dot.background}
        borderColor={Dot.border}
        opacity={isCurrent ? 1 : 0.2}
        marginRight={isLast ? 0 : 14}
      />
    </Pressable>
  );
});

interface BannerPaginationProps {
  /**
   * Whether the banners are meant to play. It stays true while they stand still out of sight.
   */
  play: boolean;
  /**
   * Receives the state wanted next, not the present one.
   */
  onPlayPausePressed: (play: boolean) => void;
  currentBannerIndex: number;
  banners: BannerItem[];
  onBannerDotPressed: (index: number) => void;
  playButtonLabel: string;
}

export const BannerPagination = memo(function BannerPagination({
  play,
  onPlayPausePressed,
  currentBannerIndex,
  banners,
  onBannerDotPressed,
  playButtonLabel,
}: BannerPaginationProps) {
  const { color } = useReTheme().components.BannerRotator.Pagination;
  // The icon shows what a press will do, while the checked state tells what is going on now.
  const Icon = play ? StopIcon : PlayIcon;
  return (
    <Row flexGrow={1} alignItems="center" justifyContent="center" paddingTop={8} marginHorizontal={20}>
      <Row
        flexGrow={1}
        justifyContent="center"
        marginLeft={24}
        importantForAccessibility="no-hide-descendants"
        focusable={false}
      >
        {banners.map((_, index) => (
          <BannerDot
            key={index}
            index={index}
            isCurrent={index === currentBannerIndex}
            isLast={index === banners.length - 1}
            onPress={onBannerDotPressed}
          />
        ))}
      </Row>
      <TouchableOpacity
        onPress={() => onPlayPausePressed(!play)}
        accessibilityRole="switch"
        accessibilityState={{ checked: play }}
        accessibilityLabel={playButtonLabel}
      >
        <Icon width={24} height={24} fill={color} />
      </TouchableOpacity>
    </Row>
  );
});

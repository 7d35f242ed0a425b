import { useRef } from 'react';
import { ImageBackground } from 'react-native';

import { Box, Pressable } from '../../foundation';
import type { BannerItem } from './BannerItem';
import { bannerRotatorSlideStyles } from './bannerStyles';

interface BannerSlideProps {
  banner: BannerItem;
  index: number;
  visible: boolean;
  firstItemInitialMargin: number;
}

const { bannerSlideBackground } = bannerRotatorSlideStyles();
const SWIPE = 10;

/** One banner. Only the one in the middle can be pressed and is read. */
export function BannerSlide({ banner, index, visible, firstItemInitialMargin }: BannerSlideProps) {
  const pressedAt = useRef(0);
  const place = {
    flex: 1,
    borderRadius: 4,
    marginRight: 8,
    marginLeft: index === 0 ? firstItemInitialMargin : 8,
  };
  const picture = (
    <Box flex={1} accessibilityRole="image" accessibilityLabel={banner.bannerAltText}>
      <ImageBackground
        source={banner.image}
        resizeMode="contain"
        style={[bannerSlideBackground, { overflow: 'hidden' }]}
      />
    </Box>
  );
  if (!visible) {
    return (
      <Box {...place} importantForAccessibility="no-hide-descendants">
        {picture}
      </Box>
    );
  }
  return (
    <Pressable
      style={place}
      onPressIn={({ nativeEvent }) => {
        pressedAt.current = nativeEvent.pageX;
      }}
      onPress={({ nativeEvent }) => {
        // A mouse that drags the banner away ends in a click on it.
        if (Math.abs(nativeEvent.pageX - pressedAt.current) > SWIPE) return;
        banner.onClick?.();
      }}
    >
      {picture}
    </Pressable>
  );
}

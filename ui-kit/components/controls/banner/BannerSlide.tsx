import { memo, useRef } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';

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

const BannerPicture = memo(function BannerPicture({ image }: Pick<BannerItem, 'image'>) {
  return (
    <ImageBackground
      source={image}
      resizeMode="contain"
      style={[bannerSlideBackground, { overflow: 'hidden' }]}
    />
  );
});

/** One banner. Only the one in the middle can be pressed and is read: a button lies over its picture, which stays. */
export const BannerSlide = memo(function BannerSlide({
  banner,
  index,
  visible,
  firstItemInitialMargin,
}: BannerSlideProps) {
  const pressedAt = useRef(0);
  return (
    <Box flex={1} borderRadius={4} marginRight={8} marginLeft={index === 0 ? firstItemInitialMargin : 8}>
      <BannerPicture image={banner.image} />
      {visible && (
        <Pressable
          style={StyleSheet.absoluteFill}
          onPressIn={({ nativeEvent }) => {
            pressedAt.current = nativeEvent.pageX;
          }}
          onPress={({ nativeEvent }) => {
            // A mouse that drags the banner away ends in a click on it.
            if (Math.abs(nativeEvent.pageX - pressedAt.current) > SWIPE) return;
            banner.onClick?.();
          }}
        >
          <Box flex={1} accessibilityRole="image" accessibilityLabel={banner.bannerAltText} />
        </Pressable>
      )}
    </Box>
  );
});

/*
 * Shows the banners as slides that can be dragged, stepped through with arrows, chosen by a dot or
 * left to play. The arrows and dots move the carousel through its ref, and the carousel reports
 * where it snapped; that position then decides which slide can be pressed, which arrows show,
 * which dot is lit and how long the slide stays. It needs at least one banner, since a remainder
 * by 0 is NaN; BannerRotator draws nothing for an empty list.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Carousel, type CarouselPanGesture, type CarouselRef } from 'react-native-reanimated-carousel';

import { useReducedMotion } from '@/platform/accessibility';

import { Box, Row } from '../../foundation';
import { bannerAnimation } from './bannerAnimation';
import { BannerArrow } from './BannerArrow';
import { slideSeconds, type BannerRotatorProps } from './BannerItem';
import { BannerPagination } from './BannerPagination';
import { BannerSlide } from './BannerSlide';
import { bannerRotatorStyles } from './bannerStyles';

interface BannerCarouselProps extends BannerRotatorProps {
  available: number;
  slideWidth: number;
  height: number;
  isPhone: boolean;
}

/** A finger that moves up or down scrolls the page. */
const configurePan = (gesture: CarouselPanGesture) => {
  // The pan takes over only after 10 points to the left or right.
  gesture.activeOffsetX([-10, 10]);
};

export function BannerCarousel({
  banners,
  autoplay = false,
  isOutOfSight = false,
  loop = false,
  marginLeft = 0,
  backButtonLabel,
  nextButtonLabel,
  playButtonLabel,
  available,
  slideWidth,
  height,
  isPhone,
}: BannerCarouselProps) {
  const carousel = useRef<CarouselRef>(null);
  // Counts in slides, not in banners: two banners in a loop make four slides, so it runs from 0 to
  // 3.
  const [position, setPosition] = useState(0);
  // The carousel would itself repeat two banners in a loop, and the keyboard would reach the copies out of sight.
  const slides = useMemo(
    () => (loop && banners.length === 2 ? [...banners, ...banners] : banners),
    [banners, loop],
  );
  // Brings a copy back to its banner: slide 3 of a doubled pair is banner 1.
  const current = position % banners.length;
  // Only the first value of autoplay counts; a later change of the prop starts or stops nothing.
  const [isStarted] = useState(autoplay);
  // Undefined until the play button is pressed. From then on it outweighs both autoplay and the
  // setting for reduced motion.
  const [choice, setPlaying] = useState<boolean>();
  const isMotionReduced = useReducedMotion();
  const isPlaying = choice ?? (isStarted && !isMotionReduced);
  const animation = useMemo(() => bannerAnimation(slideWidth), [slideWidth]);
  const styles = useMemo(() => bannerRotatorStyles(height), [height]);

  // These three keep their identity, so the memoised arrows and dots are not redrawn for them.
  const goBack = useCallback(() => carousel.current?.prev(), []);
  const goOn = useCallback(() => carousel.current?.next(), []);
  const goTo = useCallback((index: number) => carousel.current?.scrollTo({ index, animated: true }), []);

  // On a phone the first slide is pulled from the middle towards the left edge: with 400
  // available, a slide of 340 and a marginLeft of 16 it gets -30 + 16 = -14.
  const firstItemInitialMargin = isPhone ? -(available - slideWidth) / 2 + marginLeft : 8;

  return (
    <GestureHandlerRootView>
      <Row
        flexGrow={1}
        width={available}
        minHeight={height}
        height={height}
        alignItems="center"
        justifyContent="center"
      >
        <Box style={styles.bannerRotatorRoot}>
          <Carousel
            ref={carousel}
            data={slides}
            autoplay={isPlaying && !isOutOfSight}
            autoplayInterval={slideSeconds(banners[current]) * 1000}
            loop={loop}
            itemSize={slideWidth}
            snapMode="page"
            style={[styles.bannerRotator, { height }]}
            contentContainerStyle={{ justifyContent: 'center' }}
            itemAnimation={animation}
            onSnapToItem={setPosition}
            onConfigurePanGesture={configurePan}
            renderItem={({ item, index }) => (
              <BannerSlide
                banner={item}
                index={index % banners.length}
                visible={index === position}
                firstItemInitialMargin={firstItemInitialMargin}
              />
            )}
          />
        </Box>
        {current !== 0 || loop ? (
          <BannerArrow direction="back" label={backButtonLabel} onPress={goBack} />
        ) : null}
        <Box flexGrow={1} pointerEvents="none" />
        {current !== banners.length - 1 || loop ? (
          <BannerArrow direction="next" label={nextButtonLabel} onPress={goOn} />
        ) : null}
      </Row>
      <BannerPagination
        play={isPlaying}
        onPlayPausePressed={setPlaying}
        currentBannerIndex={current}
        banners={banners}
        onBannerDotPressed={goTo}
        playButtonLabel={playButtonLabel}
      />
    </GestureHandlerRootView>
  );
}

import { memo } from 'react';
import { useWindowDimensions } from 'react-native';

import { Box, latePart, SkeletonBanners } from '../../foundation';
import type { BannerRotatorProps } from './BannerItem';
import { bannerSizes } from './bannerSizes';
import { useDeviceDimensionsInfo } from './useDeviceDimensionsInfo';

const PAGINATION_HEIGHT = 32;

function useBannerSizes() {
  const { isPhone } = useDeviceDimensionsInfo();
  const { width } = useWindowDimensions();
  return { isPhone, ...bannerSizes(width, isPhone) };
}

/** Takes as much room as the banners that it stands for: nothing moves when they come. */
export function BannersOnTheWay() {
  const { height } = useBannerSizes();
  return (
    <Box height={height + PAGINATION_HEIGHT} alignItems="center">
      <SkeletonBanners />
    </Box>
  );
}

const BannerCarousel = latePart(
  () => import('./BannerCarousel').then((module) => module.BannerCarousel),
  BannersOnTheWay,
);

/** Banners that follow each other. The carousel comes with the first of them. */
export const BannerRotator = memo(function BannerRotator(props: BannerRotatorProps) {
  const sizes = useBannerSizes();
  if (props.banners.length === 0) return null;
  return <BannerCarousel {...props} {...sizes} />;
});

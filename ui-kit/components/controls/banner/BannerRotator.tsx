import { memo } from 'react';
import { useWindowDimensions } from 'react-native';

import { Center, latePart, SkeletonRow } from '../../foundation';
import type { BannerRotatorProps } from './BannerItem';
import { bannerSizes } from './bannerSizes';
import { useDeviceDimensionsInfo } from './useDeviceDimensionsInfo';

const PAGINATION_HEIGHT = 32;

const BannerCarousel = latePart(
  () => import('./BannerCarousel').then((module) => module.BannerCarousel),
  ({ slideWidth, height }) => (
    <Center height={height + PAGINATION_HEIGHT} paddingBottom={PAGINATION_HEIGHT}>
      <SkeletonRow width={slideWidth} height={height} />
    </Center>
  ),
);

/** Banners that follow each other. The carousel comes with the first of them; its place is kept meanwhile. */
export const BannerRotator = memo(function BannerRotator(props: BannerRotatorProps) {
  const { isPhone } = useDeviceDimensionsInfo();
  const { width } = useWindowDimensions();
  const sizes = bannerSizes(width, isPhone);
  if (props.banners.length === 0) return null;
  return <BannerCarousel {...props} {...sizes} isPhone={isPhone} />;
});

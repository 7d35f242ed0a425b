import { lazy, memo, Suspense } from 'react';
import { Dimensions } from 'react-native';

import { Box } from '../../foundation';
import type { BannerRotatorProps } from './BannerItem';
import { bannerSizes } from './bannerSizes';
import { useDeviceDimensionsInfo } from './useDeviceDimensionsInfo';

const PAGINATION_HEIGHT = 32;

const BannerCarousel = lazy(() =>
  import('./BannerCarousel').then((module) => ({ default: module.BannerCarousel })),
);

/** Banners that follow each other. The carousel comes with the first of them; its place is kept meanwhile. */
export const BannerRotator = memo(function BannerRotator(props: BannerRotatorProps) {
  const { isPhone } = useDeviceDimensionsInfo();
  const sizes = bannerSizes(Dimensions.get('window').width, isPhone);
  if (props.banners.length === 0) return null;
  return (
    <Suspense fallback={<Box height={sizes.height + PAGINATION_HEIGHT} />}>
      <BannerCarousel {...props} {...sizes} isPhone={isPhone} />
    </Suspense>
  );
});

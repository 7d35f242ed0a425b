/*
 * Fills the products screen with offer banners below the usual header. Placeholders show while the
 * banners load; each banner is a button that runs its own onClick, with its alternative text as
 * the label for screen readers.
 */
import { Dimensions, ImageBackground } from 'react-native';

import { useBanners } from '@/shell/banners';
import {
  bannerSizes,
  BannersOnTheWay,
  Box,
  Pressable,
  ScrollContainer,
  useDeviceDimensionsInfo,
} from '@/ui-kit';

import { ProductsHeader } from './ProductsHeader';

/** An instalment agreement has no products of its own: what the operator offers stands in their place. */
export function ProductBanners() {
  const { banners, bannersLoading } = useBanners('TELCO_OFFER');
  const { isPhone } = useDeviceDimensionsInfo();
  // One height serves every banner: the picture has flex 1 and just fills its box, so the box must
  // be given a height.
  const { height } = bannerSizes(Dimensions.get('window').width, isPhone);
  return (
    <ScrollContainer safeAreView noBottomInset>
      <ProductsHeader />
      {bannersLoading ? <BannersOnTheWay /> : null}
      {banners.map(({ image, bannerAltText, onClick }) => (
        <Pressable key={image.uri} accessibilityLabel={bannerAltText} onPress={onClick}>
          <Box height={height} marginBottom={16} borderRadius={4} overflow="hidden">
            <ImageBackground source={image} resizeMode="cover" style={{ flex: 1 }} />
          </Box>
        </Pressable>
      ))}
    </ScrollContainer>
  );
}

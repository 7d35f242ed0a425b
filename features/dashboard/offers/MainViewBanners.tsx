import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue } from 'react';

import { useTranslation } from '@/core/i18n';
import { useScreenReader } from '@/platform/accessibility';
import { useBanners } from '@/shell/banners';
import { BannerRotator, BannersOnTheWay, Box } from '@/ui-kit';

/** The list around it keeps this far from the edges; the pictures do not. */
const MARGIN = 16;

/** What the operator offers, one picture after the other. */
export function MainViewBanners() {
  const { t } = useTranslation('MainView');
  const { banners, bannersLoading } = useBanners('NORMAL');
  const { isScreenReaderEnabled } = useScreenReader();
  // The press that leads elsewhere does not wait for them to stop.
  const isInSight = useDeferredValue(useIsFocused());
  if (!bannersLoading && banners.length === 0) return null;
  return (
    <Box marginHorizontal={-MARGIN} marginBottom={32} minHeight={200} alignItems="center">
      {bannersLoading ? (
        <BannersOnTheWay />
      ) : (
        <BannerRotator
          banners={banners}
          autoplay={!isScreenReaderEnabled}
          isOutOfSight={!isInSight}
          loop={banners.length > 1}
          marginLeft={MARGIN}
          backButtonLabel={t('Banner.Back')}
          nextButtonLabel={t('Banner.Next')}
          playButtonLabel={t('Banner.Play')}
        />
      )}
    </Box>
  );
}

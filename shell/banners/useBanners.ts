import { useMemo } from 'react';

import { useBannersQuery, type Banner, type BannerType } from '@/core/api';
import { useEventPublisher } from '@/core/events';
import { openUrl } from '@/platform/appLinks';
import type { BannerItem } from '@/ui-kit';

import { useAppNavigation } from '../navigation/routes';
import { useNotificationNavigation } from '../push';
import { isWebAddress } from '../screens/isWebAddress';

/** The operator's offers in pictures, the most important first, each with what a press on it does. */
export function useBanners(type: BannerType) {
  const navigation = useAppNavigation();
  const { handleDeeplink } = useNotificationNavigation();
  const { publishEventTariffChangeOrBanner } = useEventPublisher();
  const { data, isLoading } = useBannersQuery(type);
  const inOrder = useMemo(
    () => [...(data?.banners ?? [])].sort((one, other) => (one.priority ?? 0) - (other.priority ?? 0)),
    [data],
  );

  const follow = ({ id, bannerAction = '', bannerAltText }: Banner) => {
    publishEventTariffChangeOrBanner('dashboard_banner_click', undefined, id);
    if (bannerAction === 'app://LeadForm') return navigation.navigate('LeadSelectOfferView', { leadId: id });
    if (bannerAction === 'app://InstallmentsView') {
      return navigation.navigate('InstallmentsView', { bannerId: id });
    }
    if (bannerAction.startsWith('app://')) return handleDeeplink(bannerAction);
    if (isWebAddress(bannerAction)) {
      return navigation.navigate('GenericWebView', {
        url: bannerAction,
        scrollBehavior: 'input',
        // The page keeps its way back even without a title.
        headerTitle: bannerAltText || ' ',
      });
    }
    if (bannerAction) openUrl(bannerAction).catch(() => undefined);
  };

  return {
    bannersLoading: isLoading,
    banners: inOrder.map((banner): BannerItem => ({
      image: { uri: banner.bannerImage },
      slideTime: banner.displayTime,
      bannerAltText: banner.bannerAltText,
      onClick: () => follow(banner),
    })),
  };
}

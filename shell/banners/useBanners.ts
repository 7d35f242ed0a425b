import { useMemo } from 'react';

import { useBannersQuery, type Banner, type BannerType } from '@/core/api';
import { useEventPublisher } from '@/core/events';
import { openUrl } from '@/platform/appLinks';
import { useStableFunction, type BannerItem } from '@/ui-kit';
import { isWebAddress } from '@/platform/webPage/pageUrl';

import { useAppNavigation } from '../navigation/routes';
import { useNotificationNavigation } from '../links';

/** The operator's offers in pictures, the most important first, each with what a press on it does. */
export function useBanners(type: BannerType) {
  const navigation = useAppNavigation();
  const { handleDeeplink } = useNotificationNavigation();
  const { publishEventTariffChangeOrBanner } = useEventPublisher();
  const { data, isLoading } = useBannersQuery(type);

  const follow = useStableFunction(({ id, bannerAction = '', bannerAltText }: Banner) => {
    publishEventTariffChangeOrBanner('dashboard_banner_click', undefined, id);
    if (bannerAction === 'app://LeadForm') return navigation.navigate('LeadSelectOfferView', { leadId: id });
    if (bannerAction === 'app://InstallmentsView') {
      return navigation.navigate('InstallmentsView', { bannerId: id });
    }
    if (bannerAction.startsWith('app://')) return handleDeeplink(bannerAction);
    if (isWebAddress(bannerAction)) {
      return navigation.navigate('GenericWebView', {
        url: bannerAction,
        // The page keeps its way back even without a title.
        headerTitle: bannerAltText || ' ',
      });
    }
    if (bannerAction) openUrl(bannerAction).catch(() => undefined);
  });

  // The same list until the operator sends another: a new one would start the carousel anew.
  const banners = useMemo(
    () =>
      [...(data?.banners ?? [])]
        .sort((one, other) => (one.priority ?? 0) - (other.priority ?? 0))
        .map((banner): BannerItem => ({
          image: { uri: banner.bannerImage },
          slideTime: banner.displayTime,
          bannerAltText: banner.bannerAltText,
          onClick: () => follow(banner),
        })),
    [data, follow],
  );
  return { banners, bannersLoading: isLoading };
}

/*
 * Provides the tiles that fill a tab of the payments screen when it has no numbers to list. The
 * postpaid one tells apart numbers that still have to be linked from having none at all, and leads
 * either into the linking flow or to an offer form. The prepaid one opens the offer page in a web
 * view within the app.
 */
import { useTranslation } from '@/core/i18n';
import { settings } from '@/core/settings';
import { useAppNavigation } from '@/shell/navigation';
import { CampaignIcon, IconInformationTile, NotificationIcon, useReTheme } from '@/ui-kit';

import { useLinks } from '../prepaid/useLinks';

/** For a customer whose postpaid numbers are not linked yet, or who has none. */
export function EmptyPostpaid({ hasPostpaid }: { hasPostpaid: boolean }) {
  const { t } = useTranslation('PaymentsMainView');
  const navigation = useAppNavigation();
  const { icon } = useReTheme().components.InformationTile;
  const bell = <NotificationIcon fill={icon} />;
  // PaymentsMainView draws this only when no postpaid account is authorized, so true here means
  // that numbers exist but are not linked. The second tile also has a longer accessibility title,
  // as its short link text does not say what it is about.
  return hasPostpaid ? (
    <IconInformationTile
      icon={bell}
      title={t('Postpaid.UnAuthorize.Title')}
      content={t('Postpaid.UnAuthorize.Description')}
      onPressTitle={t('Postpaid.UnAuthorize.LearnMore')}
      onPress={() => navigation.navigate('MainFlow')}
    />
  ) : (
    <IconInformationTile
      icon={bell}
      title={t('Postpaid.Empty.Title')}
      content={t('Postpaid.Empty.Description')}
      onPressTitle={t('Postpaid.LearnMore')}
      onPressAccessibilityTitle={t('Postpaid.LearnMoreFull')}
      onPress={() => navigation.navigate('LeadSelectOfferView', { leadId: 'pomoc', skipSelectContact: true })}
    />
  );
}

/** For a customer without prepaid numbers. */
export function EmptyPrepaid() {
  const { t } = useTranslation('PaymentsMainView');
  const navigation = useAppNavigation();
  const { appendUtmParams } = useLinks();
  const { icon } = useReTheme().components.InformationTile;
  // The tile's title doubles as the header of the web view, so the customer sees the same words
  // after the press.
  return (
    <IconInformationTile
      icon={<CampaignIcon width={36} height={30} fill={icon} />}
      title={t('Prepaid.Empty.Title')}
      content={t('Prepaid.Empty.Description')}
      onPress={() =>
        navigation.navigate('GenericWebView', {
          url: appendUtmParams(settings.prepaidOfferPage),
          headerTitle: t('Prepaid.Empty.Title'),
        })
      }
    />
  );
}

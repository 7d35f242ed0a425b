/*
 * Shows the title and under it at most one of three things: a skeleton while loading, a retry
 * after an error, or a banner with the offer once loading has ended without plans. The conditions
 * exclude each other, and loading goes before an error.
 */
import { useEventPublisher } from '@/core/events';
import { useTranslation } from '@/core/i18n';
import { settings } from '@/core/settings';
import { openUrl } from '@/platform/appLinks';
import { AccessibilityTitle } from '@/shell/accessibility';
import {
  IconInformationTile,
  LoadProblem,
  MegaphoneIcon,
  SkeletonProductSection,
  useReTheme,
} from '@/ui-kit';

import { useLinks } from '../prepaid/useLinks';
import type { useInstallments } from './useInstallments';

/**
 * Picked from what useInstallments returns, so a change of its types shows up here at compile
 * time.
 */
type InstallmentsHeadingProps = Pick<
  ReturnType<typeof useInstallments>,
  'instalmentPlans' | 'isLoading' | 'isError' | 'refetch'
>;

/** Stands above what is paid off in instalments, or offers to buy so. */
export function InstallmentsHeading({
  instalmentPlans,
  isLoading,
  isError,
  refetch,
}: InstallmentsHeadingProps) {
  const { t } = useTranslation('InstallmentsView');
  return (
    <>
      <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
      {isLoading && <SkeletonProductSection />}
      {isError && !isLoading && <LoadProblem onRetry={refetch} />}
      {!isLoading && !isError && instalmentPlans.length === 0 && <OfferBanner />}
    </>
  );
}

function OfferBanner() {
  const { t } = useTranslation('InstallmentsView');
  const { appendUtmParams } = useLinks();
  const { publishEvent } = useEventPublisher();
  const { icon } = useReTheme().components.InformationTile;
  return (
    <IconInformationTile
      icon={<MegaphoneIcon fill={icon} viewBox="0 0 36 18" />}
      title={t('Banner.Title')}
      content={t('Banner.Description')}
      onPress={() => {
        publishEvent({ eventType: 'installments_banner_click' });
        // The event is published first, whether or not the page opens. A page that fails to open
        // is passed over in silence, and the empty catch keeps the rejected promise from going
        // unhandled.
        void openUrl(appendUtmParams(settings.instalmentOfferPage)).catch(() => undefined);
      }}
    />
  );
}

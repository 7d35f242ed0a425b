/*
 * Shows what is bought in instalments as a group of tiles, one for each product that
 * useInstallments hands over. While the plans load a skeleton stands in for the whole group; a
 * failed load gives a retry, and a customer without plans sees a banner that opens the offer page.
 * Pressing a tile passes the whole item on to the details screen, and the rename button depends on
 * a selected agreement alone, not on the plans.
 */
import { useChangeContext } from '@/core/accounts';
import { useEventPublisher } from '@/core/events';
import { useTranslation } from '@/core/i18n';
import { settings } from '@/core/settings';
import { openUrl } from '@/platform/appLinks';
import { useAppNavigation } from '@/shell/navigation';
import {
  IconInformationTile,
  LoadProblem,
  MegaphoneIcon,
  PrimaryButton,
  SkeletonProductSection,
  useReTheme,
} from '@/ui-kit';

import { useLinks } from '../prepaid/useLinks';
import { InstallmentsTile } from './InstallmentsTile';
import { useInstallments } from './useInstallments';

/** The products that are paid off in instalments, or what the operator offers to buy so. */
export function InstallmentsTileGroup({ getAllInstallments }: { getAllInstallments: boolean }) {
  const { t } = useTranslation('InstallmentsView');
  const navigation = useAppNavigation();
  const { selectedAgreementId: agreementId } = useChangeContext();
  // With false the query is narrowed to the selected agreement, but only if its billing account
  // code is known too; otherwise it asks for all plans, just as with true.
  const { instalmentPlans, isLoading, isError, refetch, moveToInstallmentsDetails } =
    useInstallments(getAllInstallments);

  if (isLoading) return <SkeletonProductSection />;
  // After a failed first load the list is empty as well, so the banner also checks isError:
  // without that, a customer whose plans could not be fetched would be told to buy something.
  return (
    <>
      {isError && <LoadProblem onRetry={refetch} />}
      {!isError && instalmentPlans.length === 0 && <OfferBanner />}
      {instalmentPlans.map((item) => (
        <InstallmentsTile
          key={`${item.id} ${item.name}`}
          item={item}
          onPress={() => moveToInstallmentsDetails(item)}
        />
      ))}
      {agreementId ? (
        <PrimaryButton
          marginTop={16}
          onPress={() => navigation.navigate('InstallmentsRenameView', { agreementId })}
        >
          {t('Rename')}
        </PrimaryButton>
      ) : null}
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
        // The handler does not wait for the link to open, so void drops the promise; the click is
        // reported first.
        publishEvent({ eventType: 'installments_banner_click' });
        void openUrl(appendUtmParams(settings.instalmentOfferPage));
      }}
    />
  );
}

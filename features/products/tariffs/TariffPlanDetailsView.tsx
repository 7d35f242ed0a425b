/*
 * Tells why no other plan can be chosen and offers a top-up or a chat. The reason is either that
 * the number has expired or that its plan is known and nothing is on offer. When neither holds,
 * the list of available plans is rendered in place of this screen.
 */
import { useChangeContext } from '@/core/accounts';
import { AccountType, toppedUpTypes } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { useHelp } from '@/features/care';
import { usePrepaidPayments } from '@/features/payments';
import { SelectedContextTile } from '@/shell/context';
import { useAppNavigation } from '@/shell/navigation';
import {
  Box,
  IconInformationTile,
  MegaphoneIcon,
  PrimaryButton,
  ScrollContainer,
  SecondaryButton,
  WarningIcon,
} from '@/ui-kit';

import { ProductInfoTile } from '../ProductInfoTile';
import { AvailableTariffPlansView } from './AvailableTariffPlansView';
import { RecommendationsTable } from './RecommendationsTable';
import { useTariffRecommendationsQuery } from './api';
import { TariffSkeleton } from './TariffSkeleton';
import { useTariffPlan } from './useTariffPlan';

/** Why the selected number cannot change its plan now, and what helps. */
export function TariffPlanDetailsView() {
  const { t } = useTranslation('TariffPlanDetailsView');
  const navigation = useAppNavigation();
  const { selectedMsisdn: msisdn = '', checkSelectedType } = useChangeContext();
  const { currentTariff, availableTariffs, numberExpired } = useTariffPlan(msisdn);
  // An empty list is no proof by itself, as it may also mean that the plans are not known yet. The
  // current plan has to be there too.
  const lacksTariffs = currentTariff !== undefined && availableTariffs.length === 0;
  // Asked for only when the offer is empty. An expired number that still has a plan on offer sends
  // no request, and its table stays empty.
  const { data, isLoading } = useTariffRecommendationsQuery(msisdn, lacksTariffs);
  const { navigateToPayment } = usePrepaidPayments();
  // Picking another number for the chat must leave the selection alone, because the top-up on this
  // screen is for the selected number.
  const { openChat } = useHelp({ keepsNumber: true });
  // This screen may open before the plans are known.
  if (!numberExpired && !lacksTariffs) return <AvailableTariffPlansView />;
  if (isLoading) return <TariffSkeleton />;

  // Expiry comes first when both reasons hold. The word completes the keys of the warning and of
  // the information.
  const reason = numberExpired ? 'NumberExpired' : 'LackTariffs';
  // The recommendations are copied before sorting, since sort works in place and would reorder the
  // data held by the query. A missing order counts as 0.
  return (
    <ScrollContainer>
      <SelectedContextTile filter={AccountType.PREPAID} />
      <Box marginBottom={16}>
        <ProductInfoTile icon={<WarningIcon width={34} height={36} />}>
          {t(`Warning.${reason}`)}
        </ProductInfoTile>
      </Box>
      <IconInformationTile icon={<MegaphoneIcon />} content={t(`Information.${reason}`)} />
      <RecommendationsTable
        tariffs={[...(data?.tariffs ?? [])].sort((one, other) => (one.order ?? 0) - (other.order ?? 0))}
      />
      <Box flexGrow={1} minHeight={8} />
      {checkSelectedType(toppedUpTypes) && (
        <PrimaryButton marginBottom={16} onPress={() => navigateToPayment(() => navigation.goBack(), true)}>
          {t('Button.Donate')}
        </PrimaryButton>
      )}
      <SecondaryButton onPress={openChat}>{t('Button.Chat')}</SecondaryButton>
    </ScrollContainer>
  );
}

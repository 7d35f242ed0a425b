import { AccountType } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { useHelp } from '@/features/care';
import { usePrepaidPayments } from '@/features/payments';
import { SelectedContextTile } from '@/shell/context';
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
import { RecommendationsTable } from './RecommendationsTable';
import { useTariffRecommendationsQuery } from './api';
import { TariffSkeleton } from './TariffSkeleton';
import type { useTariffPlan } from './useTariffPlan';

interface NoTariffPlansProps {
  msisdn: string;
  plan: ReturnType<typeof useTariffPlan>;
}

/** Why the number cannot change its plan now, and what helps. */
export function NoTariffPlans({ msisdn, plan }: NoTariffPlansProps) {
  const { t } = useTranslation('TariffPlanDetailsView');
  const { data, isLoading } = useTariffRecommendationsQuery(msisdn, plan.availableTariffs.length === 0);
  const { navigateToPayment } = usePrepaidPayments();
  const { openChat } = useHelp({ keepsNumber: true });
  if (isLoading) return <TariffSkeleton />;

  const reason = plan.numberExpired ? 'NumberExpired' : 'LackTariffs';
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
      {/* The plans take this place once the top-up counts. */}
      <PrimaryButton marginBottom={16} onPress={() => navigateToPayment(() => undefined, true)}>
        {t('Button.Donate')}
      </PrimaryButton>
      <SecondaryButton onPress={openChat}>{t('Button.Chat')}</SecondaryButton>
    </ScrollContainer>
  );
}

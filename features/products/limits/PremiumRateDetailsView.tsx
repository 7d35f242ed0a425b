/*
 * Shows the special number limit of the selected number and opens the change form. While the
 * status is "pending" a notice takes the place of the whole overview, button included, so a second
 * change cannot be started from here. A failed first load shows a retry instead of the figures.
 */
import { useChangeContext } from '@/core/accounts';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { SelectedContextTile } from '@/shell/context';
import { useAppNavigation } from '@/shell/navigation';
import { Box, LoadProblem, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { LimitOverview } from './LimitOverview';
import { useGetPremiumRate } from './api';
import { useLimitReport } from './useLimitReport';

/** How much the selected number may spend on special numbers. */
export function PremiumRateDetailsView() {
  const { t } = useTranslation('PremiumRateView');
  const navigation = useAppNavigation();
  const { selectedMsisdn = '' } = useChangeContext();
  const { data, isLoading, isLoadingError, refetch } = useGetPremiumRate(selectedMsisdn);
  // Stands before the early return below, since hooks must run in the same order on every render.
  // A pending limit is therefore reported as well.
  useLimitReport('premium_rate_limit_view', Boolean(data), data?.total);

  // Before the data arrives the status is undefined, so loading falls through to the usual layout
  // with its skeleton.
  if (data?.status === 'pending') {
    return (
      <ScrollContainer>
        <AccessibilityTitle marginBottom={16}>{t('TitlePending')}</AccessibilityTitle>
        <Typography variant="bodyMedium1" marginBottom={24}>
          {t('DescriptionPending')}
        </Typography>
        <SelectedContextTile />
      </ScrollContainer>
    );
  }
  return (
    <ScrollContainer>
      <LimitOverview
        title={t('Title')}
        description={data?.description}
        hint={t('Description.Hint')}
        total={data?.total}
        used={data?.used}
        isLoading={isLoading}
      />
      {isLoadingError && <LoadProblem onRetry={refetch} />}
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton isLoading={isLoading} onPress={() => navigation.navigate('PremiumRateChangeView')}>
        {t('ChangeLimit')}
      </PrimaryButton>
    </ScrollContainer>
  );
}

/*
 * Offers the available amounts as tiles and orders the chosen one as the new limit for special
 * numbers. Two queries feed it: the current limit, whose product fields go back with the order,
 * and the amounts on offer. The order needs both a choice and a loaded limit. Its outcome replaces
 * this form with the result screen, unless tellsRestriction has already dealt with the failure.
 */
import { useState } from 'react';

import { useChangeContext } from '@/core/accounts';
import { formatShortCurrency } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { InvalidNote, useSubmission } from '@/shell/forms';
import { useOwnershipRestrictionAlert } from '@/shell/alerts';
import { useAppNavigation } from '@/shell/navigation';
import {
  Box,
  LoadProblem,
  PrimaryButton,
  ScrollContainer,
  SectionTitle,
  TileGrid,
  Typography,
} from '@/ui-kit';

import { LimitOverview } from './LimitOverview';
import { useGetPremiumRate, useGetPremiumRateAmounts, useSetPremiumRate } from './api';

/**
 * Kept outside the component so that the grid gets the same empty array on every render while the
 * amounts are missing.
 */
const none: number[] = [];

/** Orders another limit for special numbers. */
export function PremiumRateChangeView() {
  const { t } = useTranslation('PremiumRateView');
  const navigation = useAppNavigation();
  const { selectedMsisdn: msisdn = '' } = useChangeContext();
  const { data: limit, isLoading, isLoadingError, refetch } = useGetPremiumRate(msisdn);
  const offer = useGetPremiumRateAmounts();
  const { tellsRestriction } = useOwnershipRestrictionAlert();
  const { submit, isSubmitting } = useSubmission(useSetPremiumRate(msisdn), {
    holds: true,
    ifUnknown: {
      place: 'limits',
      find: async ({ amount: wanted }) => {
        const { status, total } = (await refetch()).data ?? {};
        // Either sign counts as proof that the order arrived: a change under way, or a total that
        // already equals the amount. The request carries the amount as text, so "60" is turned
        // into 60 before the comparison. No match gives undefined, not false.
        return status === 'pending' || total === Number(wanted) || undefined;
      },
    },
    onDone: () => navigation.replace('PremiumRateResultView', { isSuccess: true }),
    onFailed: (error) => {
      if (!tellsRestriction(error, msisdn)) navigation.replace('PremiumRateResultView', { isSuccess: false });
    },
  });
  const [amount, setAmount] = useState<number>();
  const [isMissing, setMissing] = useState(false);

  // Choosing also takes away the message about a missing amount, which order sets.
  const choose = (value: number) => {
    setAmount(value);
    setMissing(false);
  };
  const order = () => {
    // Tested against undefined because 0 is falsy yet can be among the amounts on offer.
    if (amount === undefined) return setMissing(true);
    // Narrows the type for the lines below and backs up the button, which is disabled while there
    // is no limit.
    if (!limit) return;
    // These three are returned just as they were read; the customer changes nothing but the
    // amount.
    const { productId, status, type } = limit;
    submit({ amount: String(amount), productId, status, type });
  };

  return (
    <ScrollContainer>
      <LimitOverview
        title={t('Title')}
        description={limit?.description}
        hint={t('Description.Hint')}
        total={limit?.total}
        isLoading={isLoading}
        hidesLeftover
      />
      {isLoadingError && <LoadProblem onRetry={refetch} />}
      <SectionTitle marginTop={8}>{t('NewLimit')}</SectionTitle>
      {offer.isLoadingError && <LoadProblem onRetry={offer.refetch} />}
      <TileGrid
        values={offer.data?.amounts ?? none}
        columns={3}
        active={amount}
        error={isMissing}
        onPress={choose}
        renderComponent={(value) => (
          <Typography variant="bodyMedium2" textAlign="center">
            {formatShortCurrency(value)}
          </Typography>
        )}
      />
      <InvalidNote>{isMissing ? t('GooglePlayLimitView:Input.Error.Required') : undefined}</InvalidNote>
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton disabled={!limit} isLoading={isLoading || isSubmitting} onPress={order}>
        {t('Change')}
      </PrimaryButton>
    </ScrollContainer>
  );
}

import { useState } from 'react';

import { useChangeContext } from '@/core/accounts';
import { formatCurrencyInteger } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { InvalidNote } from '@/shell/forms';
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
import { useGetPremiumRate, useGetPremiumRateAmounts, useSetPremiumRate } from './limits';

const none: number[] = [];

/** Orders another limit for special numbers. */
export function PremiumRateChangeView() {
  const { t } = useTranslation('PremiumRateView');
  const navigation = useAppNavigation();
  const { selectedMsisdn = '' } = useChangeContext();
  const { data: limit, isLoading } = useGetPremiumRate(selectedMsisdn);
  const offer = useGetPremiumRateAmounts();
  const { mutateAsync, isLoading: isSending } = useSetPremiumRate(selectedMsisdn);
  const [amount, setAmount] = useState<number>();
  const [isMissing, setMissing] = useState(false);

  const choose = (value: number) => {
    setAmount(value);
    setMissing(false);
  };
  const order = async () => {
    if (amount === undefined) return setMissing(true);
    const { productId, status, type } = limit ?? {};
    const isSuccess = await mutateAsync({ amount: String(amount), productId, status, type }).then(
      () => true,
      () => false,
    );
    navigation.replace('PremiumRateResultView', { isSuccess });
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
      <SectionTitle marginTop={8}>{t('NewLimit')}</SectionTitle>
      {offer.isError && <LoadProblem onRetry={offer.refetch} />}
      <TileGrid
        values={offer.data?.amounts ?? none}
        columns={3}
        active={amount}
        error={isMissing}
        onPress={choose}
        renderComponent={(value) => (
          <Typography variant="bodyMedium2">{formatCurrencyInteger(Math.trunc(value))}</Typography>
        )}
      />
      <InvalidNote>{isMissing ? t('GooglePlayLimitView:Input.Error.Required') : undefined}</InvalidNote>
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton isLoading={isSending} onPress={() => void order()}>
        {t('Change')}
      </PrimaryButton>
    </ScrollContainer>
  );
}

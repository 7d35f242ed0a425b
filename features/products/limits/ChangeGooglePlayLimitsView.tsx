import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { useChangeContext } from '@/core/accounts';
import { formatCurrency, formatCurrencyInteger } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { convertStringToNumber } from '@/features/payments';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation } from '@/shell/navigation';
import { Box, Expandable, Input, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { checkNewLimit, MAX_LIMIT } from './checkNewLimit';
import { GooglePlayDescription } from './GooglePlayDescription';
import { googlePlayLimitKey, useGetGooglePlayLimitQuery, usePostGooglePlayLimitMutation } from './limits';

/** Orders another limit for the store. */
export function ChangeGooglePlayLimitsView() {
  const { t } = useTranslation('GooglePlayLimitView');
  const navigation = useAppNavigation();
  const cache = useQueryClient();
  const { selectedMsisdn = '' } = useChangeContext();
  const { data } = useGetGooglePlayLimitQuery(selectedMsisdn);
  const { mutateAsync, isLoading } = usePostGooglePlayLimitMutation(selectedMsisdn);
  const [text, setText] = useState('0,00');
  const [problem, setProblem] = useState<string>();
  const label = `${t('SetLimit')} (0-${formatCurrencyInteger(MAX_LIMIT)})`;

  const tidyUp = () => {
    const amount = convertStringToNumber(text);
    // What cannot be read stays as it was typed.
    if (Number.isFinite(amount)) setText(amount.toFixed(2));
  };
  const order = async () => {
    const found = checkNewLimit(text, data?.amount);
    setProblem(found);
    if (found) return;
    const isSuccess = await mutateAsync({ amount: convertStringToNumber(text) }).then(
      () => true,
      () => false,
    );
    void cache.invalidateQueries({ queryKey: googlePlayLimitKey(selectedMsisdn) });
    navigation.navigate('ChangeLimitsResultView', { isSuccess });
  };

  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('ChangeLimitHeader')}</AccessibilityTitle>
      <Expandable marginBottom={24}>
        <GooglePlayDescription />
      </Expandable>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {`${t('ActiveLimit')} ${data ? formatCurrency(data.amount) : ''}`}
      </Typography>
      <Input
        label={label}
        accessibilityLabel={label}
        defaultValue={text}
        onChangeText={setText}
        onEndEditing={tidyUp}
        keyboardType="numeric"
        textAlign="right"
        inputContainerProps={{ width: '50%' }}
        invalid={Boolean(problem)}
        invalidMessage={problem}
      />
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton isLoading={isLoading} onPress={() => void order()}>
        {t('Change')}
      </PrimaryButton>
    </ScrollContainer>
  );
}

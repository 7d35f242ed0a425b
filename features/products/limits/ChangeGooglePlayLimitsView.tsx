import { useState } from 'react';

import { formatCurrency, formatCurrencyInteger } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { convertStringToNumber } from '@/features/payments';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useSubmission } from '@/shell/forms';
import { useAppNavigation } from '@/shell/navigation';
import { Box, Expandable, Input, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';
import { useOwnNumber } from '@/shell/context';

import { checkNewLimit, MAX_LIMIT } from './checkNewLimit';
import { GooglePlayDescription } from './GooglePlayDescription';
import { useGetGooglePlayLimitQuery, usePostGooglePlayLimitMutation } from './api';

/** Orders another limit for the store. */
export function ChangeGooglePlayLimitsView() {
  const { t } = useTranslation('GooglePlayLimitView');
  const navigation = useAppNavigation();
  const msisdn = useOwnNumber();
  const { data } = useGetGooglePlayLimitQuery(msisdn);
  const { submit, isSubmitting } = useSubmission(usePostGooglePlayLimitMutation(msisdn), {
    holds: true,
    onDone: () => navigation.replace('ChangeLimitsResultView', { isSuccess: true }),
    onFailed: () => navigation.replace('ChangeLimitsResultView', { isSuccess: false }),
  });
  const [text, setText] = useState('0,00');
  const [problem, setProblem] = useState<string>();
  const label = `${t('SetLimit')} (0-${formatCurrencyInteger(MAX_LIMIT)})`;

  const tidyUp = () => {
    const amount = convertStringToNumber(text);
    // What cannot be read stays as it was typed.
    if (Number.isFinite(amount)) setText(amount.toFixed(2));
  };
  const order = () => {
    const found = checkNewLimit(text, data?.amount);
    setProblem(found);
    if (!found) submit({ amount: convertStringToNumber(text) });
  };

  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('ChangeLimitHeader')}</AccessibilityTitle>
      <Expandable marginBottom={24}>
        <GooglePlayDescription />
      </Expandable>
      <Typography variant="bodyMedium1" marginBottom={24}>
        {`${t('ActiveLimit')} ${formatCurrency(data?.amount)}`}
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
      <PrimaryButton isLoading={isSubmitting} onPress={order}>
        {t('Change')}
      </PrimaryButton>
    </ScrollContainer>
  );
}

/*
 * Lets the user choose how many days the usage history covers. The choice is kept as a local
 * draft, and only the confirm button writes it to the store and goes back.
 */
import { useState } from 'react';

import { useTranslation } from '@/core/i18n';
import {
  selectUsageHistoryDays,
  setUsageHistoryDays,
  UsageHistoryDaysRangeValues,
  useAppDispatch,
  useAppSelector,
} from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAppNavigation } from '@/shell/navigation';
import { Box, PrimaryButton, RadioButton, RadioGroup, ScrollContainer, Typography } from '@/ui-kit';

import { daysText } from './usageTexts';

/** How far back the usage history looks. */
export function SelectDateView() {
  const { t } = useTranslation('UsageHistoryView');
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  // The stored value is only the starting point: useState ignores it on later renders. Leaving the
  // screen without confirming therefore changes nothing in the store.
  const [days, setDays] = useState(useAppSelector(selectUsageHistoryDays));

  // The store is updated before going back, so the screen below already finds the new range when
  // it is shown again.
  const confirm = () => {
    dispatch(setUsageHistoryDays(days));
    navigation.goBack();
  };

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={16}>{t('ChoseDate')}</AccessibilityTitle>
      <RadioGroup framed value={days} onPress={setDays} accessibilityLabel={t('ChoseDate')}>
        {UsageHistoryDaysRangeValues.map((range) => (
          <RadioButton key={range} value={range}>
            <Typography variant="bodyMedium1">{daysText(range)}</Typography>
          </RadioButton>
        ))}
      </RadioGroup>
      <Box flexGrow={1} minHeight={24} />
      <PrimaryButton onPress={confirm}>{t('Confirm')}</PrimaryButton>
    </ScrollContainer>
  );
}

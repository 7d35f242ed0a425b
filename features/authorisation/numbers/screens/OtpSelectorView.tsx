/*
 * Lists the contacts that `useOtpSelectorSso` offers as radio buttons and lets the customer choose
 * one. The choice is kept in the hook, which also does the work behind the button, so this
 * component holds no state of its own.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Box, PrimaryButton, RadioButton, RadioGroup, ScrollContainer, Typography } from '@/ui-kit';

import { useOtpSelectorSso } from '../useOtpSelectorSso';

/** To which contact on record the code goes. */
export function OtpSelectorView() {
  const { t } = useTranslation('OtpSelectorView');
  // A contact is told apart by its type, which serves as list key and as radio value alike. That
  // holds as long as the list has no two contacts of one type.
  const { contacts, selected, select, onNext, isLoading } = useOtpSelectorSso();
  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginTop={24}>
        {t('SubTitle')}
      </Typography>
      <RadioGroup framed value={selected} onPress={select} accessibilityLabel={t('SubTitle')}>
        {contacts.map(({ type, prefix, value }) => (
          <RadioButton key={type} value={type} accessibilityLabel={`${prefix} ${value}`}>
            <Typography variant="bodyMedium2">{prefix}</Typography>
            <Typography variant="bodySmall1">{value}</Typography>
          </RadioButton>
        ))}
      </RadioGroup>
      <Box flex={1} />
      <PrimaryButton marginTop={24} isLoading={isLoading} onPress={onNext}>
        {t('Button')}
      </PrimaryButton>
    </ScrollContainer>
  );
}

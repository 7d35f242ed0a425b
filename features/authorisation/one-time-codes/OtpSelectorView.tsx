/*
 * Offers the contacts on record as radio buttons, with their values put through `shownContact` for
 * display. Selection and sending belong to `useOtpSelectorSso`; this component passes the presses
 * on and shows the loading state.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Box, PrimaryButton, RadioButton, RadioGroup, ScrollContainer, Typography } from '@/ui-kit';

import { shownContact } from './shownContact';
import { useOtpSelectorSso } from './useOtpSelectorSso';

/** To which contact on record the code goes. */
export function OtpSelectorView() {
  const { t } = useTranslation('OtpSelectorView');
  // `selected` is matched against a contact's type, not its address, and the type is the list key
  // too. Two contacts of the same type would therefore clash.
  const { contacts, selected, select, onNext, isLoading } = useOtpSelectorSso();
  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginTop={24}>
        {t('SubTitle')}
      </Typography>
      <RadioGroup framed value={selected} onPress={select} accessibilityLabel={t('SubTitle')}>
        {contacts.map((contact) => (
          <RadioButton key={contact.type} value={contact.type}>
            <Typography variant="bodyMedium2">{contact.prefix}</Typography>
            <Typography variant="bodySmall1">{shownContact(contact)}</Typography>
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

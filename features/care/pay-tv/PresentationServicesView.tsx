/*
 * Explains what linking brings, lists the two steps ahead and sends Next to move on to the sign-in
 * form. The consent query is started here but its result is not read, so a slow or failed answer
 * does not hold this screen back. The form asks for the text again and is the one to wait for it.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { NumberedList } from '@/shell/screens';
import { Box, PrimaryButton, RuvudOruNoCopyIcon, ScrollContainer, Typography } from '@/ui-kit';

import { useSevraBoxConsentQuery } from './api';
import { useSevraboxSetupDataActor } from './useSevraboxSetupDataActor';

/** What linking a pay-TV account gives, and what it takes. */
export function PresentationServicesView() {
  const { t } = useTranslation('PresentationServicesView');
  // Only send is taken, as nothing drawn here depends on the machine's state. BACK from the form
  // leads to this screen again.
  const [, send] = useSevraboxSetupDataActor();
  // The next screen needs the consent: it loads while the customer reads.
  useSevraBoxConsentQuery();

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
      <RuvudOruNoCopyIcon size={36} marginBottom={16} />
      <Typography variant="bodyMedium1">{t('Subtitle')}</Typography>
      <Typography variant="bodyLarge1" accessibilityRole="header" marginTop={32} marginBottom={16}>
        {t('NextStep')}
      </Typography>
      <NumberedList>
        <Box>
          <Typography variant="bodyLarge1">{t('Step.1.Title')}</Typography>
          <Typography variant="bodySmall1">{t('Step.1.Subtitle')}</Typography>
        </Box>
        <Typography variant="bodyLarge1">{t('Step.2.Title')}</Typography>
      </NumberedList>
      <Box flex={1} minHeight={32} />
      <PrimaryButton onPress={() => send('Next')}>{t('Next')}</PrimaryButton>
    </ScrollContainer>
  );
}

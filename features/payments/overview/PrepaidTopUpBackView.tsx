import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { OutcomeIcon } from '@/shell/forms';
import { Center, Column, PrimaryButton, ScrollContainer, Typography } from '@/ui-kit';

import { usePrepaidPayments } from '../prepaid/usePrepaidPayments';

/** A top-up is on its way. */
export function PrepaidTopUpBackView() {
  const { t } = useTranslation('PrepaidTopUpBackView');
  const { selectedMsisdn, navigateToPrepaidTab } = usePrepaidPayments();
  return (
    <ScrollContainer>
      <Column flexGrow={1} gap={32} marginTop={24} marginBottom={24}>
        <Center>
          <OutcomeIcon isDone />
        </Center>
        <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
        <Typography variant="bodyMedium1">{t('Subtitle', { msisdn: selectedMsisdn })}</Typography>
      </Column>
      <PrimaryButton onPress={navigateToPrepaidTab}>{t('ButtonSuccess')}</PrimaryButton>
    </ScrollContainer>
  );
}

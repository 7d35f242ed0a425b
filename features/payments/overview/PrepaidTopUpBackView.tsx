import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { Column, PrimaryButton, ScrollContainer, SuccessIcon, Typography } from '@/ui-kit';

import { usePrepaidPayments } from '../prepaid/usePrepaidPayments';

/** A top-up is on its way. */
export function PrepaidTopUpBackView() {
  const { t } = useTranslation('PrepaidTopUpBackView');
  const { selectedMsisdn, navigateToPrepaidTab } = usePrepaidPayments();
  return (
    <ScrollContainer>
      <Column flexGrow={1} gap={32} marginTop={24} marginBottom={24}>
        <SuccessIcon alignSelf="center" accessible accessibilityLabel={t('accessible:SuccessIcon')} />
        <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
        <Typography variant="bodyMedium1">{t('Subtitle', { msisdn: selectedMsisdn })}</Typography>
      </Column>
      <PrimaryButton onPress={navigateToPrepaidTab}>{t('ButtonSuccess')}</PrimaryButton>
    </ScrollContainer>
  );
}

import { useTranslation } from '@/core/i18n';
import { selectTrustedDeviceInfo, TrustedDeviceContactType, useAppSelector } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { ScrollContainer, SimpleTile, Typography } from '@/ui-kit';

import { ContactIcon } from './ContactIcon';
import { useSecuritySetup } from './useSecuritySetup';

/** Shows where codes go. A number can be replaced, an e-mail address is that of the account. */
export function TwoStepVerificationView() {
  const { t } = useTranslation('TwoStepVerificationView');
  const { contactData, contactType } = useAppSelector(selectTrustedDeviceInfo);
  const startSetup = useSecuritySetup();
  const isMail = contactType === TrustedDeviceContactType.MAIL;

  return (
    <ScrollContainer>
      <AccessibilityTitle>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginTop={24} marginBottom={32}>
        {t('SubTitle')}
      </Typography>
      <SimpleTile
        border
        icon={<ContactIcon contactType={contactType} />}
        onPress={isMail ? undefined : () => startSetup('InitializeTwoStepProcess')}
      >
        <Typography variant="bodyMedium1">{isMail ? contactData.email : contactData.msisdn}</Typography>
      </SimpleTile>
    </ScrollContainer>
  );
}

import { useTranslation } from '@/core/i18n';
import { useScreenReader } from '@/platform/accessibility';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useSmsCode } from '@/shell/forms';
import { accessibleGroup, Box, MultiInput, ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { shownContact } from './shownContact';
import { SSO_OTP_LENGTH, useOtpSso } from './useOtpSso';

/** Entry of the code that adds a number or an agreement. */
export function OtpSSOView() {
  const { t } = useTranslation('OtpSSOView');
  const { isScreenReaderEnabled } = useScreenReader();
  const { contact, invalidMessage, isLoading, validateAndNavigate, resendOtp } = useOtpSso();
  useSmsCode(SSO_OTP_LENGTH, validateAndNavigate);

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Box accessible {...accessibleGroup}>
        <Typography variant="bodyMedium1">
          {t(contact?.type === 'sms' ? 'Subtitle.SMS' : 'Subtitle.MAIL')}
        </Typography>
        {contact && <Typography variant="bodyMedium2">{shownContact(contact)}</Typography>}
      </Box>
      <MultiInput
        marginTop={48}
        marginBottom={24}
        label={t('CodeLabel')}
        inputs={SSO_OTP_LENGTH}
        onSubmit={validateAndNavigate}
        invalid={Boolean(invalidMessage)}
        invalidMessage={invalidMessage}
        disabled={isLoading}
        isScreenReaderEnabled={isScreenReaderEnabled}
      />
      <SecondaryButton isLoading={isLoading} onPress={resendOtp}>
        {t('Button')}
      </SecondaryButton>
    </ScrollContainer>
  );
}

/*
 * Shows where the one-time code went and collects it through `CodeField`, which hands it to
 * `validateAndNavigate`. The hook `useOtpSso` does the confirming and resending; its message and
 * loading flag come back as props of the field and the button.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { CodeField } from '@/shell/forms';
import { accessibleGroup, Box, ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { shownContact } from './shownContact';
import { SSO_OTP_LENGTH, useOtpSso } from './useOtpSso';

/** Entry of the code that adds a number or an agreement. */
export function OtpSSOView() {
  const { t } = useTranslation('OtpSSOView');
  // The contact may be missing. The subtitle then takes its e-mail wording and the line with the
  // address is left out.
  const { contact, invalidMessage, isLoading, validateAndNavigate, resendOtp } = useOtpSso();

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Box {...accessibleGroup}>
        <Typography variant="bodyMedium1">
          {t(contact?.type === 'sms' ? 'Subtitle.SMS' : 'Subtitle.MAIL')}
        </Typography>
        {contact && <Typography variant="bodyMedium2">{shownContact(contact)}</Typography>}
      </Box>
      <CodeField
        label={t('CodeLabel')}
        length={SSO_OTP_LENGTH}
        onCode={validateAndNavigate}
        problem={invalidMessage}
        disabled={isLoading}
      />
      <SecondaryButton isLoading={isLoading} onPress={resendOtp}>
        {t('Button')}
      </SecondaryButton>
    </ScrollContainer>
  );
}

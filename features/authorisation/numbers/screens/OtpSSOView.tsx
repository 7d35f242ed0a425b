/*
 * Shows where the one-time code went and takes it from the customer. The code may come from
 * `useSmsCode` or from the input, and both hand it to `validateAndNavigate` of `useOtpSso`, which
 * also supplies the contact, the message under the input and the loading flag that disables it.
 */
import { formatMaskedMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import type { SsoContact } from '@/core/store';
import { useScreenReader } from '@/platform/accessibility';
import { AccessibilityTitle } from '@/shell/accessibility';
import { ResendButton, useSmsCode } from '@/shell/forms';
import { accessibleGroup, Box, MultiInput, ScrollContainer, Typography } from '@/ui-kit';

import { SSO_OTP_LENGTH, useOtpSso } from '../useOtpSso';

const shownContact = ({ type, value }: SsoContact) =>
  type === 'sms' && value.includes('*') ? `+48 ${formatMaskedMsisdn(value)}` : value;

/** Entry of the code that adds a number or an agreement. */
export function OtpSSOView() {
  const { t } = useTranslation('OtpSSOView');
  const { isScreenReaderEnabled } = useScreenReader();
  const { contact, invalidMessage, isLoading, validateAndNavigate, resendOtp } = useOtpSso();
  // Gets the same length and handler as the input below, so both ways of entry pass the same
  // checks in the hook.
  useSmsCode(SSO_OTP_LENGTH, validateAndNavigate);

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Box {...accessibleGroup}>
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
      <ResendButton isLoading={isLoading} onPress={resendOtp}>
        {t('Button')}
      </ResendButton>
    </ScrollContainer>
  );
}

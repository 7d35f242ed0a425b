import { useTranslation } from '@/core/i18n';
import { useScreenReader } from '@/platform/accessibility';
import { AccessibilityTitle } from '@/shell/accessibility';
import { ResendButton, useSmsCode } from '@/shell/forms';
import { MultiInput, ScrollContainer, Typography } from '@/ui-kit';

import { RESET_CODE_LENGTH, useResetCode } from './useResetCode';

/** Entry of the code from the mail. */
export function ForgotPasswordOtpCodeView() {
  const { t } = useTranslation('ForgotPasswordOtpCodeView');
  const { isScreenReaderEnabled } = useScreenReader();
  const { email, invalidMessage, isLoading, validateOtp, resendOtp } = useResetCode();
  useSmsCode(RESET_CODE_LENGTH, validateOtp);

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginBottom={48}>
        {t('Subtitle.MAIL', { email })}
      </Typography>
      <MultiInput
        marginBottom={24}
        label={t('CodeLabel')}
        inputs={RESET_CODE_LENGTH}
        onSubmit={validateOtp}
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

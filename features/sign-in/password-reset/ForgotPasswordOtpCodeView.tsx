/*
 * Shows where the code went and takes its digits. The screen keeps no state of its own:
 * useResetCode supplies the address, the complaint about a code and both actions, while
 * useResetAccount names the account in the subtitle.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { CodeField, ResendButton } from '@/shell/forms';
import { ScrollContainer, Typography } from '@/ui-kit';

import { useResetAccount } from './useResetAccount';
import { RESET_CODE_LENGTH, useResetCode } from './useResetCode';

/** Entry of the code from the mail. */
export function ForgotPasswordOtpCodeView() {
  const { t } = useTranslation('ForgotPasswordOtpCodeView');
  const account = useResetAccount();
  // validateOtp goes to the field as onCode, so there is no button to confirm. isLoading disables
  // the field and is passed to the resend button too.
  const { email, invalidMessage, isLoading, validateOtp, resendOtp } = useResetCode();

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1">{t('Subtitle.MAIL', { email, account })}</Typography>
      <CodeField
        label={t('CodeLabel')}
        length={RESET_CODE_LENGTH}
        onCode={validateOtp}
        problem={invalidMessage}
        disabled={isLoading}
      />
      <ResendButton isLoading={isLoading} onPress={resendOtp}>
        {t('Button')}
      </ResendButton>
    </ScrollContainer>
  );
}

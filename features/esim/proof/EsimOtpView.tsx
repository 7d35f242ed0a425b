/*
 * Draws the step in which the customer enters the code. `useEsimOtp` requests the code when the
 * screen appears; what the field reports goes to its check, and a refusal returns as the field's
 * problem.
 */
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { CodeField } from '@/shell/forms';
import { ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { ESIM_OTP_LENGTH, useEsimOtp } from './useEsimOtp';

/** Entry of the code that went to the card. */
export function EsimOtpView() {
  const { t } = useTranslation('EsimOtpView');
  // `isChecking` alone disables the field, so it stays open to input while a code is being sent.
  const { msisdn, invalidMessage, isChecking, isLoading, ...code } = useEsimOtp();

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1">{t('Description', { msisdn: formatMsisdn(msisdn) })}</Typography>
      <CodeField
        label={t('CodeLabel')}
        length={ESIM_OTP_LENGTH}
        onCode={code.validateAndNavigate}
        problem={invalidMessage}
        disabled={isChecking}
      />
      <SecondaryButton isLoading={isLoading} onPress={code.resendOtp}>
        {t('Button')}
      </SecondaryButton>
    </ScrollContainer>
  );
}

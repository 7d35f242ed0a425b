import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useScreenReader } from '@/platform/accessibility';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useSmsCode } from '@/shell/forms';
import { MultiInput, ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { ESIM_OTP_LENGTH, useEsimOtp } from './useEsimOtp';

/** Entry of the code that went to the card. */
export function EsimOtpView() {
  const { t } = useTranslation('EsimOtpView');
  const { isScreenReaderEnabled } = useScreenReader();
  const { msisdn, invalidMessage, isChecking, isLoading, ...code } = useEsimOtp();
  useSmsCode(ESIM_OTP_LENGTH, code.validateAndNavigate);

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={8}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1">{t('Description', { msisdn: formatMsisdn(msisdn) })}</Typography>
      <MultiInput
        marginTop={48}
        marginBottom={24}
        label={t('CodeLabel')}
        inputs={ESIM_OTP_LENGTH}
        onSubmit={code.validateAndNavigate}
        invalid={Boolean(invalidMessage)}
        invalidMessage={invalidMessage}
        disabled={isChecking}
        isScreenReaderEnabled={isScreenReaderEnabled}
      />
      <SecondaryButton isLoading={isLoading} onPress={code.resendOtp}>
        {t('Button')}
      </SecondaryButton>
    </ScrollContainer>
  );
}

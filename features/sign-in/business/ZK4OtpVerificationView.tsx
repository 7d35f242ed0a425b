import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { useScreenReader } from '@/platform/accessibility';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useSmsCode } from '@/shell/forms';
import { MultiInput, ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { useBusinessSSOLogin } from './useBusinessSSOLogin';

const DEFAULT_ZK4_OTP_LENGTH = 6;

/** The customer code ZK4 alone signs nobody in: a code from a text message must follow. */
export function ZK4OtpVerificationView() {
  const { t } = useTranslation('ZK4OtpVerificationView');
  const { isScreenReaderEnabled } = useScreenReader();
  const { login, codeError, isLoading, loginViaSso, loginAfterAnswer } = useBusinessSSOLogin();
  useSmsCode(DEFAULT_ZK4_OTP_LENGTH, loginAfterAnswer);

  return (
    <ScrollContainer>
      <AccessibilityTitle marginTop={20}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginTop={20}>
        {t('Description', { value: formatMsisdn(login) })}
      </Typography>
      <MultiInput
        marginTop={50}
        marginBottom={24}
        label={t('CodeLabel')}
        inputs={DEFAULT_ZK4_OTP_LENGTH}
        onSubmit={loginViaSso}
        invalid={Boolean(codeError)}
        invalidMessage={codeError}
        disabled={isLoading}
        isScreenReaderEnabled={isScreenReaderEnabled}
      />
      <SecondaryButton isLoading={isLoading} onPress={() => loginViaSso()}>
        {t('Button')}
      </SecondaryButton>
    </ScrollContainer>
  );
}

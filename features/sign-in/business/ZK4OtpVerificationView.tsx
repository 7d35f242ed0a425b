/*
 * Asks for the code from the text message and repeats the business login with it. The number and
 * the secret come from the store through useBusinessSSOLogin, so the customer types nothing but
 * the code.
 */
import { formatMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { CodeField } from '@/shell/forms';
import { ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { useBusinessSSOLogin } from './useBusinessSSOLogin';

const DEFAULT_ZK4_OTP_LENGTH = 6;

/** The customer code ZK4 alone signs nobody in: a code from a text message must follow. */
export function ZK4OtpVerificationView() {
  const { t } = useTranslation('ZK4OtpVerificationView');
  // CodeField hands its code to loginViaSso, while the button calls it with none and so starts the
  // login afresh. Both share isLoading, which disables the field while either runs.
  const { login, codeError, isLoading, loginViaSso } = useBusinessSSOLogin();

  return (
    <ScrollContainer>
      <AccessibilityTitle marginTop={20}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1" marginTop={20}>
        {t('Description', { value: formatMsisdn(login) })}
      </Typography>
      <CodeField
        marginTop={50}
        label={t('CodeLabel')}
        length={DEFAULT_ZK4_OTP_LENGTH}
        onCode={loginViaSso}
        problem={codeError}
        disabled={isLoading}
      />
      <SecondaryButton isLoading={isLoading} onPress={() => loginViaSso()}>
        {t('Button')}
      </SecondaryButton>
    </ScrollContainer>
  );
}

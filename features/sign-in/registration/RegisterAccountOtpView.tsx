import { useTranslation } from '@/core/i18n';
import { useScreenReader } from '@/platform/accessibility';
import { AccessibilityTitle } from '@/shell/accessibility';
import { ResendButton, useSmsCode } from '@/shell/forms';
import type { ScreenProps } from '@/shell/navigation';
import { MultiInput, ScrollContainer, Typography } from '@/ui-kit';

import { REGISTRATION_OTP_LENGTH, useRegisterAccountOtp } from './useRegisterAccountOtp';

/** Entry of the activation code. */
export function RegisterAccountOtpView({ route }: ScreenProps<'RegisterAccountOtpView'>) {
  const { t } = useTranslation('RegisterAccountOtpView');
  const { isLoginFlow } = route.params;
  const { isScreenReaderEnabled } = useScreenReader();
  const { email, invalidMessage, isLoading, validateOtp, onEmailPress } = useRegisterAccountOtp(isLoginFlow);
  useSmsCode(REGISTRATION_OTP_LENGTH, validateOtp);

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={24}>{t('Title')}</AccessibilityTitle>
      {isLoginFlow ? (
        // Whoever wanted to sign in must learn why a code is asked for; the boxes' own message would go with the focus.
        <Typography variant="bodyMedium2" marginBottom={16}>
          {t('Error.Inactive')}
        </Typography>
      ) : null}
      <Typography variant="bodyMedium1">{t('Description', { value: email })}</Typography>
      <MultiInput
        marginTop={50}
        marginBottom={15}
        label={t('VerificationCode')}
        inputs={REGISTRATION_OTP_LENGTH}
        onSubmit={validateOtp}
        invalid={Boolean(invalidMessage)}
        invalidMessage={invalidMessage}
        disabled={isLoading}
        isScreenReaderEnabled={isScreenReaderEnabled}
      />
      <ResendButton isLoading={isLoading} onPress={onEmailPress}>
        {t('SendAgain')}
      </ResendButton>
    </ScrollContainer>
  );
}

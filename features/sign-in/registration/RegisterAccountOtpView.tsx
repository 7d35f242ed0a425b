/*
 * Shows the boxes for the activation code and a button that asks for another one. A full code goes
 * to `validateOtp` of the hook, whose message comes back to the boxes as `invalidMessage`; the
 * screen itself holds no state.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { CodeField, ResendButton } from '@/shell/forms';
import type { ScreenProps } from '@/shell/navigation';
import { ScrollContainer, Typography } from '@/ui-kit';

import { REGISTRATION_OTP_LENGTH, useRegisterAccountOtp } from './useRegisterAccountOtp';

/** Entry of the activation code. */
export function RegisterAccountOtpView({ route }: ScreenProps<'RegisterAccountOtpView'>) {
  const { t } = useTranslation('RegisterAccountOtpView');
  // Optional: left out, it is undefined and hides the note about the inactive account just as
  // false does.
  const { isLoginFlow } = route.params;
  const { email, invalidMessage, isLoading, validateOtp, onEmailPress } = useRegisterAccountOtp(isLoginFlow);

  // `isLoading` disables the boxes as well as marking the button, so no other code is typed while
  // it holds.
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
      <CodeField
        marginTop={50}
        marginBottom={15}
        label={t('VerificationCode')}
        length={REGISTRATION_OTP_LENGTH}
        onCode={validateOtp}
        problem={invalidMessage}
        disabled={isLoading}
      />
      <ResendButton isLoading={isLoading} onPress={onEmailPress}>
        {t('SendAgain')}
      </ResendButton>
    </ScrollContainer>
  );
}

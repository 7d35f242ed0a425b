import { useTranslation } from '@/core/i18n';
import { useScreenReader } from '@/platform/accessibility';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useEmail } from '@/shell/contacts';
import { useSmsCode } from '@/shell/forms';
import { Column, MultiInput, PrimaryButton, ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { EMAIL_CODE_LENGTH, useAddressEmailOtp } from './useAddressEmailOtp';

/** Entry of the code that has gone to the new address. */
export function AddressEmailOtpView() {
  const { t } = useTranslation('AddressEmailOtpView');
  const { isScreenReaderEnabled } = useScreenReader();
  const { openMailInbox } = useEmail();
  const { invalidMessage, codesSent, isLoading, validateOtp, onSendAgain } = useAddressEmailOtp();
  useSmsCode(EMAIL_CODE_LENGTH, validateOtp);

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1">{t('Description')}</Typography>
      <MultiInput
        key={codesSent}
        marginVertical={32}
        label={t('VerificationCode')}
        inputs={EMAIL_CODE_LENGTH}
        onSubmit={validateOtp}
        invalid={Boolean(invalidMessage)}
        invalidMessage={invalidMessage}
        disabled={isLoading}
        isScreenReaderEnabled={isScreenReaderEnabled}
      />
      <Column gap={16}>
        <PrimaryButton onPress={openMailInbox}>{t('NavigateToEmailPost')}</PrimaryButton>
        <SecondaryButton isLoading={isLoading} onPress={onSendAgain}>
          {t('SendAgain')}
        </SecondaryButton>
      </Column>
    </ScrollContainer>
  );
}

/*
 * Lets the customer type the code from the e-mail and hands it to useAddressEmailOtp for checking.
 * The hook also sends the code again and supplies the message for a wrong one, so the view keeps
 * no state.
 */
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useEmail } from '@/shell/contacts';
import { CodeField } from '@/shell/forms';
import { Box, Column, PrimaryButton, ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { EMAIL_CODE_LENGTH, useAddressEmailOtp } from './useAddressEmailOtp';

/** Entry of the code that has gone to the new address. */
export function AddressEmailOtpView() {
  const { t } = useTranslation('AddressEmailOtpView');
  const { openMailInbox } = useEmail();
  // One isLoading covers the whole view: while it is true the field is disabled and the button for
  // another code shows progress.
  const { invalidMessage, isLoading, validateOtp, onSendAgain } = useAddressEmailOtp();

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1">{t('Description')}</Typography>
      <CodeField
        marginTop={32}
        label={t('VerificationCode')}
        length={EMAIL_CODE_LENGTH}
        onCode={validateOtp}
        problem={invalidMessage}
        disabled={isLoading}
      />
      <Box flexGrow={1} minHeight={24} />
      <Column gap={16}>
        <PrimaryButton onPress={openMailInbox}>{t('NavigateToEmailPost')}</PrimaryButton>
        <SecondaryButton isLoading={isLoading} onPress={onSendAgain}>
          {t('SendAgain')}
        </SecondaryButton>
      </Column>
    </ScrollContainer>
  );
}

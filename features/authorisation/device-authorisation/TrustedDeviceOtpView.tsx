/*
 * Shows where the code went, takes the code and offers to send another. The store supplies the
 * contact for the text, while the hook checks the code, moves the flow on and reports errors. A
 * blocked account disables both the entry and the resending, but a running confirmation disables
 * only the entry.
 */
import { formatMaskedMsisdn } from '@/core/format';
import { Trans, useTranslation } from '@/core/i18n';
import { selectTrustedDeviceInfo, TrustedDeviceContactType, useAppSelector } from '@/core/store';
import { AccessibilityTitle } from '@/shell/accessibility';
import { CodeField, ResendButton } from '@/shell/forms';
import { Box, InvalidMessage, ScrollContainer, Typography } from '@/ui-kit';

import { DEFAULT_OTP_LENGTH, useTrustedDeviceOtp } from './useTrustedDeviceOtp';
import { useTrustedDeviceTitle } from './useTrustedDeviceTitle';

/** Entry of the code that proves the contact. */
export function TrustedDeviceOtpView() {
  const { t } = useTranslation('TrustedDeviceOtpView');
  // When a number is being replaced, `contactData.msisdn` is still the old one, which receives the
  // code; the new one waits in `twoStepNumber` and is not shown here.
  const { contactData, contactType } = useAppSelector(selectTrustedDeviceInfo);
  const { accountBlocked, invalidMessage, ...code } = useTrustedDeviceOtp();
  // An address is shown as it is, a number in groups: `48******101` reads `*** *** 101`.
  const isMail = contactType === TrustedDeviceContactType.MAIL;
  useTrustedDeviceTitle();

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1">
        <Trans
          ns="TrustedDeviceOtpView"
          i18nKey={`Subtitle.${contactType}`}
          values={{ value: isMail ? contactData.email : formatMaskedMsisdn(contactData.msisdn) }}
          components={[<Typography key="contact" variant="bodyMedium1" />]}
        />
      </Typography>
      <Box marginBottom={24}>
        <CodeField
          marginBottom={0}
          label={t('CodeLabel')}
          length={DEFAULT_OTP_LENGTH}
          onCode={code.validateAndNavigate}
          problem={invalidMessage}
          disabled={accountBlocked || code.isConfirming}
        />
        {accountBlocked && <InvalidMessage isInvalid>{t('Error.AccountBlocked')}</InvalidMessage>}
      </Box>
      <ResendButton isLoading={code.isLoading} disabled={accountBlocked} onPress={code.resendOtp}>
        {t('Button')}
      </ResendButton>
    </ScrollContainer>
  );
}

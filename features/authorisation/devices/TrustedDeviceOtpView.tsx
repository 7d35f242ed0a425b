/*
 * Shows where the code was sent, takes the code and offers another one. useTrustedDeviceOtp holds
 * the logic and its state; this view maps that state onto the input, the error texts and the
 * button. A code can arrive from the input or from useSmsCode, and both end in
 * validateAndNavigate.
 */
import { formatMaskedMsisdn } from '@/core/format';
import { Trans, useTranslation } from '@/core/i18n';
import { selectTrustedDeviceInfo, TrustedDeviceContactType, useAppSelector } from '@/core/store';
import { useScreenReader } from '@/platform/accessibility';
import { AccessibilityTitle } from '@/shell/accessibility';
import { ResendButton, useSmsCode } from '@/shell/forms';
import { Box, InvalidMessage, MultiInput, ScrollContainer, Typography } from '@/ui-kit';

import { DEFAULT_OTP_LENGTH, useTrustedDeviceOtp } from './useTrustedDeviceOtp';
import { useTrustedDeviceTitle } from './useTrustedDeviceTitle';

/** Entry of the code that proves the contact. */
export function TrustedDeviceOtpView() {
  const { t } = useTranslation('TrustedDeviceOtpView');
  const { isScreenReaderEnabled } = useScreenReader();
  // The subtitle takes its number from msisdn, not twoStepNumber: in a contact change the present
  // number receives the code.
  const { contactData, contactType } = useAppSelector(selectTrustedDeviceInfo);
  // What remains in code are the two loading flags and the two actions.
  const { accountBlocked, invalidMessage, ...code } = useTrustedDeviceOtp();
  const isMail = contactType === TrustedDeviceContactType.MAIL;
  useTrustedDeviceTitle();
  // Gets the same callback as the input, so a code from here meets the same length and block
  // checks as a typed one.
  useSmsCode(DEFAULT_OTP_LENGTH, code.validateAndNavigate);

  // The input is disabled by isConfirming, not isLoading, so a code already received can still be
  // entered while another is being requested. A blocked account disables both the input and the
  // resend button, and its message stands apart from the one for a wrong code.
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
      <Box marginTop={48} marginBottom={24}>
        <MultiInput
          label={t('CodeLabel')}
          inputs={DEFAULT_OTP_LENGTH}
          onSubmit={code.validateAndNavigate}
          invalid={Boolean(invalidMessage)}
          invalidMessage={invalidMessage}
          disabled={accountBlocked || code.isConfirming}
          isScreenReaderEnabled={isScreenReaderEnabled}
        />
        {accountBlocked && <InvalidMessage isInvalid>{t('Error.AccountBlocked')}</InvalidMessage>}
      </Box>
      <ResendButton isLoading={code.isLoading} disabled={accountBlocked} onPress={code.resendOtp}>
        {t('Button')}
      </ResendButton>
    </ScrollContainer>
  );
}

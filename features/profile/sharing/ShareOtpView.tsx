/*
 * Takes the six-digit code and repeats the invitation with it, using the scope that the flow kept
 * from the form before. Asking for a new code is the same request without a code. The callback
 * given to useNumberSharing sorts the answers that keep the customer here, and a wrong code is
 * shown at the field.
 */
import { useState } from 'react';

import { formatMaskedMsisdn } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { useAlert } from '@/shell/alerts';
import { CodeField } from '@/shell/forms';
import { ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { useNumberSharing } from './useNumberSharing';
import { useSharingDataActor } from './useSharingDataActor';

const CODE_LENGTH = 6;

/** The code that proves that the number is the customer's own. */
export function ShareOtpView() {
  const { t } = useTranslation('ShareOtpView');
  const [{ context }] = useSharingDataActor();
  const { selectedNumberToShare, shareDataScope: scope } = context;
  const [isInvalid, setInvalid] = useState(false);
  const { showDefaultAlert } = useAlert();

  // Returns true for the outcomes dealt with on this screen: a wrong code, a new code sent, or a
  // failed attempt to get one.
  const { share, isSharing } = useNumberSharing((code, { otp }) => {
    const isWrong = code === 'invalid_code' || code === 'otp_invalid';
    // Set with each answer that arrives here, so a new code that was sent also removes the message
    // about the wrong one.
    setInvalid(isWrong);
    // The last code may still be good when no new one could be sent.
    const isNoneSent = !otp && !code;
    if (isNoneSent) showDefaultAlert();
    // Asked for without a code, the operator has sent a new one.
    return isWrong || isNoneSent || code === 'otp_verification_needed';
  });

  function submit(code: string) {
    // Without a scope there is nothing to repeat, and a code shorter or longer than six characters
    // is not sent.
    if (!scope || code.length !== CODE_LENGTH) return;
    setInvalid(false);
    share({ ...scope, otp: code });
  }

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1">
        {t('Description', { value: formatMaskedMsisdn(selectedNumberToShare) })}
      </Typography>
      <CodeField
        label={t('CodeLabel')}
        length={CODE_LENGTH}
        onCode={submit}
        problem={isInvalid ? t('VerifyError') : undefined}
        disabled={isSharing}
      />
      <SecondaryButton isLoading={isSharing} onPress={() => scope && share(scope)}>
        {t('SendAgain')}
      </SecondaryButton>
    </ScrollContainer>
  );
}

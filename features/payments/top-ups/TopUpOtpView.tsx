/*
 * Completes a top-up order with the code that the customer types. The order from the route is sent
 * again with the code added, or unchanged to ask for another code. Refusals come to explain, which
 * returns true for those it has dealt with and false for the rest.
 */
import { useState } from 'react';

import { formatMsisdn } from '@/core/format';
import { Trans, useTranslation } from '@/core/i18n';
import { AccessibilityTitle } from '@/shell/accessibility';
import { CodeField } from '@/shell/forms';
import type { ScreenProps } from '@/shell/navigation';
import { ScrollContainer, SecondaryButton, Typography } from '@/ui-kit';

import { useTopUpActivation } from './api';
import { useTopUpOrder } from './useTopUpOrder';

const CODE_LENGTH = 4;
const TOO_MANY_REQUESTS = 429;

/** The code that the operator has sent to the number that pays. */
export function TopUpOtpView({ route }: ScreenProps<'TopUpOtpView'>) {
  const { payer, order: request } = route.params;
  const { t } = useTranslation('TopUpOtpView');
  const [message, setMessage] = useState('');

  const { order, isOrdering } = useTopUpOrder(payer, useTopUpActivation(payer), {
    explain: ({ status, code, errors }, { otp }) => {
      // The error code counts only if it is the sole error. With two errors only is undefined, and
      // unless the status is 429 explain returns false.
      const only = errors.length === 1 ? code : undefined;
      // otp_verification_needed has two meanings here: with a code in the order the code was
      // wrong, and without one it is the expected answer.
      if (status === TOO_MANY_REQUESTS || only === 'otp_blocked') setMessage(t('Error.TooManyAttempts'));
      else if (only === 'otp_invalid' || (only === 'otp_verification_needed' && otp))
        setMessage(t('Error.Incorrect'));
      // Asked for without a code, the operator has sent a new one.
      else return only === 'otp_verification_needed';
      return true;
    },
  });

  function submit(otp: string) {
    setMessage('');
    // An incomplete code clears the old message but orders nothing.
    if (otp.length === CODE_LENGTH) order({ ...request, otp });
  }

  const askForCode = () => {
    setMessage('');
    order(request);
  };

  return (
    <ScrollContainer>
      <AccessibilityTitle marginBottom={16}>{t('Title')}</AccessibilityTitle>
      <Typography variant="bodyMedium1">
        <Trans
          ns="TopUpOtpView"
          i18nKey="Description"
          values={{ msisdn: formatMsisdn(payer) }}
          components={[<Typography key="number" variant="bodyMedium2" />]}
        />
      </Typography>
      <CodeField
        label={t('VerificationCode')}
        length={CODE_LENGTH}
        onCode={submit}
        problem={message}
        disabled={isOrdering}
      />
      <SecondaryButton isLoading={isOrdering} onPress={askForCode}>
        {t('SendAgain')}
      </SecondaryButton>
    </ScrollContainer>
  );
}

import { useState } from 'react';

import { CLIENT_LOCKED } from '@/core/format';
import { useTranslation } from '@/core/i18n';
import { INVALID_CODE, OTP_VERIFICATION_NEEDED } from '@/core/store';
import { useSubmission } from '@/shell/forms';

import { useSubscriptionEmailMutation } from './api/accountEmail';
import { codeOf, useChangeRefusal } from './useChangeRefusal';
import { usePersonalDataActor } from './usePersonalDataActor';

export const EMAIL_CODE_LENGTH = 4;

/** Proves with a code that the new address is the customer's. */
export function useAddressEmailOtp() {
  const { t } = useTranslation('AddressEmailOtpView');
  const [{ context }, send] = usePersonalDataActor();
  const { email = '', account } = context;
  const { mutateAsync: save } = useSubscriptionEmailMutation(account?.billAccountCode);
  const tellRefusal = useChangeRefusal(account);
  const [invalidMessage, setInvalidMessage] = useState<string>();
  /** Each code that is sent begins with empty boxes. */
  const [codesSent, setCodesSent] = useState(1);

  const { submit, isSubmitting } = useSubmission((otp: string | undefined) => save({ email, otp }), {
    onDone: () => send('ModificationSuccess'),
    onFailed: (error) => {
      switch (codeOf(error)) {
        case OTP_VERIFICATION_NEEDED:
          return setCodesSent(codesSent + 1);
        case INVALID_CODE:
          return setInvalidMessage(t('Error.Incorrect'));
        case CLIENT_LOCKED:
          return setInvalidMessage(t('Error.TooManyAttempts'));
        default:
          if (!tellRefusal(error)) send('ModificationError');
      }
    },
  });
  const start = (otp?: string) => {
    setInvalidMessage(undefined);
    submit(otp);
  };

  return {
    invalidMessage,
    codesSent,
    isLoading: isSubmitting,
    validateOtp: (code: string) => code.length === EMAIL_CODE_LENGTH && start(code),
    onSendAgain: () => start(),
  };
}

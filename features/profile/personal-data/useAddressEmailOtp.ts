import { useState } from 'react';

import { failBeforeOrder } from '@/core/api';
import { useTranslation } from '@/core/i18n';
import { useAlert } from '@/shell/alerts';
import { useSubmission } from '@/shell/forms';

import { type EmailChange, useGetClientEmailList, useSubscriptionEmailMutation } from './api';
import { codeOf, useChangeRefusal } from './useChangeRefusal';
import { usePersonalDataActor } from './usePersonalDataActor';

export const EMAIL_CODE_LENGTH = 4;

/** Proves with a code that the new address is the customer's. */
export function useAddressEmailOtp() {
  const { t } = useTranslation('AddressEmailOtpView');
  const [{ context }, send] = usePersonalDataActor();
  const { email = '', account } = context;
  const tellRefusal = useChangeRefusal(account);
  const { showDefaultAlert } = useAlert();
  const [invalidMessage, setInvalidMessage] = useState<string>();

  const { refetch } = useGetClientEmailList();
  const { key, run: change } = useSubscriptionEmailMutation(account?.billAccountCode);
  const run = (wish: EmailChange) => (wish.otp ? change(wish) : change(wish).catch(failBeforeOrder));
  const { submit, isSubmitting } = useSubmission(
    { key, run },
    {
      // The code is good only once: whoever reads that it has run out would not believe the new address.
      ifUnknown: {
        place: 'contacts',
        find: async () => {
          const { accounts = [] } = (await refetch()).data ?? {};
          const held = accounts.find((one) => one.billAccountCode === account?.billAccountCode);
          return held?.status === 'pending' || held?.email === email || undefined;
        },
      },
      onDone: () => send('ModificationSuccess'),
      onFailed: (error, { otp }) => {
        switch (codeOf(error)) {
          case 'otp_verification_needed':
            return; // the code is on its way
          case 'invalid_code':
            return setInvalidMessage(t('Error.Incorrect'));
          case 'client_locked':
            return setInvalidMessage(t('Error.TooManyAttempts'));
          default:
            if (tellRefusal(error)) return;
            // The last code may still be good when no new one could be sent.
            if (otp) send('ModificationError');
            else showDefaultAlert();
        }
      },
    },
  );
  const start = (otp?: string) => {
    setInvalidMessage(undefined);
    submit({ email, otp });
  };

  return {
    invalidMessage,
    isLoading: isSubmitting,
    validateOtp: (code: string) => code.length === EMAIL_CODE_LENGTH && start(code),
    onSendAgain: () => start(),
  };
}

import {
  useAuthorizationSSOMutation,
  useInstallmentsAdditionalVerificationMutation,
  useSSOAdditionalVerificationMutation,
  type OtpContactType,
} from '@/core/api';
import { AuthorizationServiceType } from '@/core/store';
import { useOnboardingActor } from '@/shell/machines';

import { useProvedNumber } from '../numbers/useNumberProof';

/** Has the operator send a one-time code for what the customer is adding. */
export function useCodeSending() {
  const [{ context }] = useOnboardingActor();
  const { authorizationServiceType, ssoInstallmentsFormData: agreement, ssoVerificationMode } = context;
  const { msisdn, proveAgain } = useProvedNumber();
  const { run: verify } = useAuthorizationSSOMutation(msisdn);
  const { run: sendForNumber } = useSSOAdditionalVerificationMutation();
  const { run: sendForAgreement } = useInstallmentsAdditionalVerificationMutation();

  const isNumber = authorizationServiceType === AuthorizationServiceType.MSISDN;
  const subject = isNumber ? msisdn : agreement;

  const sendCode = async (contactType: OtpContactType) => {
    if (isNumber) {
      await sendForNumber({ password: '', ...(await proveAgain()), msisdn, contactType });
      return;
    }
    if (!agreement) throw new Error('No agreement to send a code for');
    const { installmentId, accountId, personalId } = agreement;
    const { status } = await sendForAgreement({
      personalId,
      contactType,
      additionalVerifyEntry: installmentId
        ? { value: installmentId, type: 'installmentId' }
        : { value: accountId, type: 'accountId' },
    });
    if (status !== 'otp') throw new Error('No code was sent');
  };

  return {
    /** To the contact that the customer picks. */
    sending: { key: ['code', subject], run: sendCode },
    /** Without a choice of contacts, the proof of a number itself had the code sent. */
    resending: {
      key: ['code', subject],
      run: async (contactType: OtpContactType) => {
        if (isNumber && ssoVerificationMode === 'single') await verify(await proveAgain());
        else await sendCode(contactType);
      },
    },
  };
}

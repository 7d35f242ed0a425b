import { useOtpSSOMutation } from '@/core/api';
import { formatApiMsisdn } from '@/core/format';
import { AuthorizationServiceType } from '@/core/store';
import { useOnboardingActor } from '@/shell/machines';
import { useAddition } from '@/shell/session';

import { useProvedNumber } from '../numbers/useNumberProof';
import { useSSOBillAccountAuthMutation, useSSOInstallmentAuthMutation } from '../agreements/api';

/** Adds a number or an agreement to the account, with the one-time code and what has proved it before. */
export function useCodeConfirmation() {
  const [{ context }] = useOnboardingActor();
  const { authorizationServiceType, ssoInstallmentsFormData: agreement } = context;
  const { msisdn, proveAgain } = useProvedNumber();
  const { run: confirmNumber } = useOtpSSOMutation();
  const { run: confirmAgreement } = useSSOInstallmentAuthMutation();
  const { run: confirmAccount } = useSSOBillAccountAuthMutation();
  const add = useAddition();

  const isNumber = authorizationServiceType === AuthorizationServiceType.MSISDN;

  return {
    key: ['code-confirmation', isNumber ? msisdn : agreement],
    run: async (otp: string) => {
      if (isNumber) {
        const { personalId = '', password } = await proveAgain();
        return add(confirmNumber({ msisdn, otp, personalId, password }), formatApiMsisdn(msisdn));
      }
      if (!agreement) throw new Error('No agreement to confirm');
      const { installmentId, accountId, personalId } = agreement;
      return installmentId
        ? add(confirmAgreement({ otp, personalId, installmentId }))
        : add(confirmAccount({ otp, personalId, accountId }), accountId);
    },
  };
}

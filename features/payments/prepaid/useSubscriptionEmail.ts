import { useChangeContext } from '@/core/accounts';
import { CommonRegexps, useInputConfirmation } from '@/shell/forms';

import { useAccountEmailQuery } from './api';

/** The address that the operator has for the account of a number, or else for the selected account, in a field. */
export function useSubscriptionEmail(msisdn?: string) {
  const { getBillAccountCodeByMsisdn, selectedBillAccountCode } = useChangeContext();
  const billAccountCode = msisdn ? getBillAccountCodeByMsisdn(msisdn) : selectedBillAccountCode;
  const { data, isLoading } = useAccountEmailQuery(billAccountCode ?? '');
  const initialEmail = data?.email ?? '';
  const emailInputHook = useInputConfirmation(CommonRegexps.EMAIL_REGEXP, initialEmail);

  return {
    initialEmail,
    emailInputHook,
    emailLoading: isLoading,
    /** Shows what is missing where the address cannot be sent as it stands. */
    validateEmail: () => {
      const isAddress = CommonRegexps.EMAIL_REGEXP.test(emailInputHook.baseInputValue.trim());
      if (isAddress && emailInputHook.validateConfirmationInput()) return true;
      emailInputHook.onBaseInputBlur();
      emailInputHook.onConfirmationInputBlur();
      return false;
    },
  };
}

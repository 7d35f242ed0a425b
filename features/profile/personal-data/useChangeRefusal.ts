import { readApiError, type ClientAccount } from '@/core/api';
import { useOwnershipRestrictionAlert } from '@/shell/alerts';

import { useZG1Alert } from './useZG1Alert';

/** The code of a refusal counts only when it is the whole reason. */
export function codeOf(error: unknown) {
  const { errors } = readApiError(error);
  return errors.length === 1 ? errors[0]?.code : undefined;
}

/** Tells the customer why a change of their data is not theirs to make. Gives false for any other refusal. */
export function useChangeRefusal(account?: ClientAccount) {
  const { showZG1Alert } = useZG1Alert();
  const restriction = useOwnershipRestrictionAlert();
  return (error: unknown) => {
    if (codeOf(error) === 'unstated_consent') showZG1Alert();
    else if (restriction.shouldShowOwnershipRestrictionAlertAccount(readApiError(error).status, account))
      restriction.showOwnershipRestrictionAlert();
    else return false;
    return true;
  };
}

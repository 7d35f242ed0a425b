import { usePasswordEncryption } from '@/core/crypto';
import { selectDeviceId, useAppSelector, type CompanyContext } from '@/core/store';

import { usePasswordStrengthMutation } from '../registration/api';

/** Asks the operator whether a new password is strong enough. Rejects when there is no answer. */
export function usePasswordStrengthCheck() {
  const deviceId = useAppSelector(selectDeviceId);
  const encrypt = usePasswordEncryption();
  const { run: rate } = usePasswordStrengthMutation();

  return async (password: string, context: CompanyContext) => {
    const { strength } = await rate({ password: await encrypt(password), context, deviceId });
    return strength === 'strong';
  };
}

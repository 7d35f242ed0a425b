import { usePasswordStrengthMutation } from '@/core/api';
import { useRsa } from '@/core/crypto';
import { selectDeviceId, useAppSelector, type CompanyContext } from '@/core/store';

/** Asks the operator whether a new password is strong enough. Rejects when there is no answer. */
export function usePasswordStrengthCheck() {
  const deviceId = useAppSelector(selectDeviceId);
  const { encryptPassword } = useRsa();
  const { mutateAsync: rate } = usePasswordStrengthMutation();

  return async (password: string, context: CompanyContext) => {
    const { strength } = await rate({ password: await encryptPassword(password), context, deviceId });
    return strength === 'strong';
  };
}

import { useRsa } from './useRsa';

/** Encrypts a password; fetches the key anew when none is held, so that pressing again can help. */
export function usePasswordEncryption() {
  const { encryptPassword, getLoginPublicKey, loginPublicKeyQuery } = useRsa();
  return async (password: string) => {
    const key = getLoginPublicKey ?? (await loginPublicKeyQuery.refetch()).data?.key;
    return encryptPassword(password, undefined, key);
  };
}

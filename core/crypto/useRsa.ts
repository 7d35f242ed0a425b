import { useLoginPublicKeyQuery } from '@/core/api';
import { getFormattedDate } from '@/core/format';

/** Passwords, PUKs and customer codes leave the app only as `encryptPassword` gives them. */
export function useRsa() {
  const loginPublicKeyQuery = useLoginPublicKeyQuery();
  const getLoginPublicKey = loginPublicKeyQuery.data?.key;

  return {
    loginPublicKeyQuery,
    getLoginPublicKey,
    /**
     * Rejects while no key is held. The suffix makes each encryption good for one moment. Whoever has just fetched the
     * key hands it in: what this hook holds is as old as the last drawing.
     */
    encryptPassword: (value: string, suffix = getFormattedDate(), key = getLoginPublicKey) =>
      import('./encrypt').then(({ encrypt }) => encrypt(key ?? '', value + suffix)),
  };
}

import { getRandomBytes } from '@/platform/random';

// The encryption takes its random bytes from this standard place, which the phone's engine lacks.
if (!(globalThis.crypto as Crypto | undefined)?.getRandomValues) {
  const getRandomValues = (bytes: Uint8Array) => {
    bytes.set(getRandomBytes(bytes.length));
    return bytes;
  };
  Object.defineProperty(globalThis, 'crypto', { value: { ...globalThis.crypto, getRandomValues } });
}

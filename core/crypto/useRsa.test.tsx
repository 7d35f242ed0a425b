/*
 * Checks the encryption against Node's own crypto module. A fresh key pair is made for the run,
 * its public half is served as the operator's answer, and its private half opens what the hook
 * returns.
 */
import { constants, generateKeyPairSync, privateDecrypt } from 'node:crypto';

import { waitFor } from '@testing-library/react-native';

import { operator, renderApiHook } from '../api/testing/renderApiHook';
import { useRsa } from './useRsa';

const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
const pem = (type: 'spki' | 'pkcs1') => publicKey.export({ type, format: 'pem' });

const decrypt = (text: string) => {
  const padding = constants.RSA_PKCS1_OAEP_PADDING;
  const message = privateDecrypt(
    { key: privateKey, padding, oaepHash: 'sha256' },
    Buffer.from(text, 'base64'),
  );
  // Undoes the Base64 that the encryption puts around the text before the RSA step.
  return Buffer.from(message.toString(), 'base64').toString();
};

async function renderWithKey(key: unknown) {
  operator.mockResolvedValue(Response.json({ key }));
  const { result } = renderApiHook(useRsa);
  await waitFor(() => expect(result.current.loginPublicKeyQuery.isSuccess).toBe(true));
  return result.current;
}

test.each(['spki', 'pkcs1'] as const)(
  'the operator reads what was encrypted with its %s key',
  async (type) => {
    const { encryptPassword } = await renderWithKey(pem(type));
    const encrypted = await encryptPassword('Zażółć', '-suffix');
    expect(decrypt(encrypted)).toBe('Zażółć-suffix');
    // A 2048-bit key gives 256 bytes, which is 86 groups of three in Base64, so 344 characters.
    expect(encrypted).toHaveLength(344);
    // OAEP mixes in random bytes, so equal input must not give equal output.
    expect(await encryptPassword('Zażółć', '-suffix')).not.toBe(encrypted);
    expect(decrypt(await encryptPassword('a'))).toMatch(/^a\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d-0000$/);
  },
);

/**
 * Drops the last line of Base64, so the lengths written in the key reach beyond its end.
 */
const cutKey = pem('spki')
  .toString()
  .replace(/\n.+\n-----END/, '\n-----END');

test.each([undefined, '', 'no key', cutKey])('nothing is encrypted with a broken key', async (key) => {
  const { encryptPassword } = await renderWithKey(key);
  await expect(encryptPassword('a')).rejects.toThrow('Not an RSA public key');
});

test('a text beyond the length of the key is refused', async () => {
  const { encryptPassword } = await renderWithKey(pem('spki'));
  // The key leaves 256 - 2 * 32 - 2 = 190 bytes for the message. In Base64, 142 letters take 192
  // bytes and 141 take 188.
  await expect(encryptPassword('a'.repeat(142), '')).rejects.toThrow('too long');
  await expect(encryptPassword('a'.repeat(141), '')).resolves.toHaveLength(344);
});

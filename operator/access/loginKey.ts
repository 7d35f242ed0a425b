import { constants, generateKeyPairSync, privateDecrypt } from 'node:crypto';

import { refuse } from '../refuse';

const { publicKey, privateKey } = generateKeyPairSync('rsa', {
  modulusLength: 2048,
  publicKeyEncoding: { type: 'spki', format: 'pem' },
  privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
});

export const loginKey = publicKey;

const minute = 60_000;
const stamped = /^(.*)(\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d)-0000$/s;

function open(sealed: string) {
  try {
    const message = privateDecrypt(
      { key: privateKey, padding: constants.RSA_PKCS1_OAEP_PADDING, oaepHash: 'sha256' },
      Buffer.from(sealed, 'base64'),
    );
    return Buffer.from(message.toString('ascii'), 'base64').toString('utf8');
  } catch {
    return '';
  }
}

/**
 * The secret in an encrypted field. It is joined to the time of its encryption, so that an old one cannot be sent
 * again; a login also names that time beside it. Clocks of devices may run ahead by up to a day.
 */
export function decrypt(sealed: string, expectedTime?: string) {
  const [, secret, time] = stamped.exec(open(sealed)) ?? [];
  if (secret === undefined || time === undefined) return refuse(400, 'invalid_encryption');
  const age = Date.now() - Date.parse(`${time}Z`);
  const foreign = expectedTime !== undefined && expectedTime !== `${time}-0000`;
  if (foreign || !(age < 15 * minute && age > -24 * 60 * minute)) return refuse(400, 'invalid_timestamp');
  return secret;
}

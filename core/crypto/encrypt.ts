import { sha256 } from '@noble/hashes/sha2.js';
import { mgf1, OAEP } from 'micro-rsa-dsa-dh/rsa.js';

import './randomSource';
import { readPublicKey } from './readPublicKey';

// crypto.subtle is missing in Hermes and, in a browser, on plain HTTP away from localhost.
const oaep = OAEP(sha256, mgf1(sha256));

const toBase64 = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));

/** RSA-OAEP of the text's Base64 form, with SHA-256 for hash and mask, as Base64. */
export function encrypt(pem: string, text: string) {
  const message = toBase64(new TextEncoder().encode(text));
  return toBase64(oaep.encrypt(readPublicKey(pem), new TextEncoder().encode(message)));
}

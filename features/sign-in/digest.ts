import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** Tells two tokens apart without holding either. */
export const digest = (token: string) => bytesToHex(sha256(utf8ToBytes(token)));

import { readApiError } from './readApiError';

const listeners = new Set<() => void>();

/** Calls back whenever the operator no longer knows the held token. */
export function onTokenRefused(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** What customers type to prove who they are. */
const proofs = ['otp', 'password', 'personalId'];

/** A 401 may also refuse a proof that was sent along, or ask for another way of signing in: the token still holds then. */
function isAboutToken(error: unknown, variables: unknown) {
  const { code, type, errors } = readApiError(error);
  if (errors.some(({ message }) => message?.includes('JWT is invalid'))) return true;
  const sent = Object.entries(variables ?? {});
  const hasProof = sent.some(([name, value]) => proofs.includes(name) && Boolean(value));
  return !hasProof && !`${code} ${type}`.includes('password_type');
}

/** To be told of each 401 that the held token got. */
export function tellRefusal(error: unknown, variables: unknown) {
  if (isAboutToken(error, variables)) listeners.forEach((listener) => listener());
}

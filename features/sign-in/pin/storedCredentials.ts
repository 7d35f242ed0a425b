/*
 * Turns the stored text back into credentials, or into undefined when it is missing, broken or
 * incomplete, so callers need one check.
 */
import type { SsoFormCredentials } from '@/core/store';

const isText = (value: unknown) => typeof value === 'string' && value !== '';

/** What the secure store holds, when it still makes sense. */
export function readStoredCredentials(text: string | null): SsoFormCredentials | undefined {
  if (!text) return undefined;
  try {
    const record = JSON.parse(text) as Partial<SsoFormCredentials> | null;
    // The optional chaining covers the text "null", which parses without an error. An empty
    // password is refused like a missing one.
    return isText(record?.username) && isText(record?.password) ? (record as SsoFormCredentials) : undefined;
  } catch {
    return undefined;
  }
}

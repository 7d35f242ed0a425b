import { authenticate } from '@/platform/biometrics';

import { read, remove, write } from './vault';

export const readSecret = (name: string): Promise<string | null> => read(name);

export const writeSecret = (name: string, value: string): Promise<void> => write(name, value);

export const deleteSecret = (name: string): Promise<void> => remove(name);

async function unseal(prompt: string) {
  const answer = await authenticate(prompt);
  if (answer !== 'accepted') throw new Error(`The biometric check was ${answer}`);
}

const under = (alias: string, name: string) => `${alias}-${name}`;

export async function readSealedSecret(name: string, alias: string, prompt: string): Promise<string | null> {
  await unseal(prompt);
  return read(under(alias, name));
}

export async function writeSealedSecret(
  name: string,
  value: string,
  alias: string,
  prompt: string,
): Promise<void> {
  await unseal(prompt);
  await write(under(alias, name), value);
}

export const deleteSealedSecret = (name: string, alias: string): Promise<void> => remove(under(alias, name));

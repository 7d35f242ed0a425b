/*
 * Keeps a browser's secrets in the vault. Sealed ones lie there too, under a name of their own,
 * and are read or written only after the simulated biometric check.
 */
import { device } from '../simulatedDevice';
import { read, remove, write } from './vault';

export const readSecret = (name: string): Promise<string | null> => read(name);

export const writeSecret = (name: string, value: string): Promise<void> => write(name, value);

export const deleteSecret = (name: string): Promise<void> => remove(name);

/** The simulated device is asked for a finger. */
function unseal() {
  if (device.biometrics !== 'accepts') throw new Error(`The biometric check: ${device.biometrics}`);
}

/**
 * CREDENTIALS with the alias 1 becomes 1-CREDENTIALS, apart from a plain secret called
 * CREDENTIALS.
 */
const under = (alias: string, name: string) => `${alias}-${name}`;

export async function readSealedSecret(name: string, alias: string, _prompt: string): Promise<string | null> {
  unseal();
  return read(under(alias, name));
}

export async function writeSealedSecret(
  name: string,
  value: string,
  alias: string,
  _prompt: string,
): Promise<void> {
  // A refusal throws before the vault is touched, and being in an async function it reaches the
  // caller as a rejection.
  unseal();
  await write(under(alias, name), value);
}

export const deleteSealedSecret = (name: string, alias: string): Promise<void> => remove(under(alias, name));

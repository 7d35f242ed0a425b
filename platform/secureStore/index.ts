import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

export const readSecret = (name: string): Promise<string | null> => getItemAsync(name);

export const writeSecret = (name: string, value: string): Promise<void> => setItemAsync(name, value);

export const deleteSecret = (name: string): Promise<void> => deleteItemAsync(name);

/** A sealed secret lies under a key of its own, which the device gives out only to its owner. */
const sealed = (alias: string, prompt: string) => ({
  keychainService: alias,
  requireAuthentication: true,
  authenticationPrompt: prompt,
});

/** Shows the biometric prompt; rejects when it is refused or cancelled. */
export const readSealedSecret = (name: string, alias: string, prompt: string): Promise<string | null> =>
  getItemAsync(name, sealed(alias, prompt));

export const writeSealedSecret = (
  name: string,
  value: string,
  alias: string,
  prompt: string,
): Promise<void> => setItemAsync(name, value, sealed(alias, prompt));

/** Asks for no biometrics. */
export const deleteSealedSecret = (name: string, alias: string): Promise<void> =>
  deleteItemAsync(name, { keychainService: alias });

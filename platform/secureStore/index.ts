import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

export const readSecret = (name: string): Promise<string | null> => getItemAsync(name);

export const writeSecret = (name: string, value: string): Promise<void> => setItemAsync(name, value);

/** Removes a secret, sealed or not; asks for no biometrics. */
export const deleteSecret = (name: string): Promise<void> => deleteItemAsync(name);

const sealed = (prompt: string) => ({ requireAuthentication: true, authenticationPrompt: prompt });

/** Shows the biometric prompt; rejects when it is refused or cancelled. */
export const readSealedSecret = (name: string, prompt: string): Promise<string | null> =>
  getItemAsync(name, sealed(prompt));

export const writeSealedSecret = (name: string, value: string, prompt: string): Promise<void> =>
  setItemAsync(name, value, sealed(prompt));

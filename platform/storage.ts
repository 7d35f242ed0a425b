import AsyncStorage from '@react-native-async-storage/async-storage';

async function attempt<T>(what: string, name: string, work: () => Promise<T>) {
  try {
    return await work();
  } catch (cause) {
    throw new Error(`Storage could not ${what} "${name}"`, { cause });
  }
}

/** Plain key-value storage. A full or refused storage rejects; what other entries hold stays as it was. */
export const storage = {
  getItem: (name: string) => attempt('read', name, () => AsyncStorage.getItem(name)),
  setItem: (name: string, value: string) => attempt('write', name, () => AsyncStorage.setItem(name, value)),
  removeItem: (name: string) => attempt('remove', name, () => AsyncStorage.removeItem(name)),
};

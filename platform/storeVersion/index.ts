import { checkForUpdate } from 'expo-in-app-updates';

/** Whether the store offers a newer version than the installed one; rejects when it does not tell. */
export const isNewerInStore = async (): Promise<boolean> => (await checkForUpdate()).updateAvailable;

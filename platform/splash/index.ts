import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the system's splash screen up until hideSplash. */
export const holdSplash = async (): Promise<void> => void (await preventAutoHideAsync());

export const hideSplash = (): void => hide();

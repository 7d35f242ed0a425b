/*
 * Holds the screen in portrait and releases it again, by way of expo-screen-orientation.
 */
import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';

/** Keeps the screen upright. */
export const lockOrientation = (): Promise<void> => lockAsync(OrientationLock.PORTRAIT_UP);

export const unlockOrientation = (): Promise<void> => unlockAsync();

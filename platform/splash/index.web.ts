/** A browser has no splash screen. */
export const holdSplash = (): Promise<void> => Promise.resolve();

export const hideSplash = (): void => undefined;

/** A browser's window keeps the shape that the customer gives it. */
export const lockOrientation = (): Promise<void> => Promise.resolve();

export const unlockOrientation = (): Promise<void> => Promise.resolve();

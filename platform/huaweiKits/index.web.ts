/** The browser's map is ready at any time. */
export const initializeHMSMap = (_key: string): Promise<void> => Promise.resolve();

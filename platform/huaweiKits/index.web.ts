/** The browser's map is ready at any time. */
export const startHuaweiKits = (_key: string): Promise<void> => Promise.resolve();

/** A browser keeps its own console; there is no file. */
export const startFileLogger = (): Promise<string[]> => Promise.resolve([]);

/** In a browser, downloads and the cookies of other sites are the customer's own business. */
export const clearTraces = (): Promise<void> => Promise.resolve();

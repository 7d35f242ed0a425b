/** Work that the drawing under way need not wait for. A phone draws on another thread: there it is done at once. */
export const inOwnTask = <Result>(work: () => Promise<Result>): Promise<Result> => work();

/** A phone needs the app registered when the entry file ends, and may start it without a screen: nothing is loaded ahead. */
export const startInSteps = (_preparations: (() => unknown)[], start: () => void): void => start();

/** Work that the drawing under way need not wait for. A phone draws on another thread: there it is done at once. */
export const inOwnTask = <Result>(work: () => Promise<Result>): Promise<Result> => work();

/** A phone wants its app before the entry has ended, and may never draw it: nothing is made ready ahead. */
export const startInSteps = (_preparations: (() => unknown)[], start: () => void): void => start();

/** A phone moves through options by itself. */
export const arrowKeys: object = {};

/** A browser has no status bar. */
export const StatusBar = () => null;

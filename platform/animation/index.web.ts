/** A browser moves everything on the page's one thread. */
export const hasNativeDriver: boolean = false;

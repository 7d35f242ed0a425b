/** Whether animations can run beside the app's own thread. */
export const hasNativeDriver: boolean = true;

import { hasAction, isAvailableAsync, requestReview as request } from 'expo-store-review';

export const isReviewAvailable = (): Promise<boolean> => isAvailableAsync();

/** Whether the store still offers a way to review the app. */
export const hasReviewAction = (): Promise<boolean> => hasAction();

export const requestReview = (): Promise<void> => request();

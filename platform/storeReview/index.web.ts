/*
 * Reports reviews as available only in a simulated build; asking for one adds an entry to the
 * device's opened list.
 */
import { device, isSimulated } from '../simulatedDevice';

export const isReviewAvailable = (): Promise<boolean> => Promise.resolve(isSimulated);

export const hasReviewAction = (): Promise<boolean> => Promise.resolve(isSimulated);

export const requestReview = (): Promise<void> => {
  device.opened.push('store review');
  return Promise.resolve();
};

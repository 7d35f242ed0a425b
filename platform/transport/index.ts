import { nameLoss } from './nameLoss';

/** Every request of the app goes out here. A lost connection fails with "Network request failed". */
export const request = (url: string, options?: RequestInit): Promise<Response> =>
  nameLoss(fetch(url, options), options?.signal);

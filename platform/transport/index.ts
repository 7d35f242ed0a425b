import { inTime } from './inTime';

/** Every request of the app goes out here. A lost connection fails with "Network request failed". */
export const request = (url: string, options?: RequestInit): Promise<Response> =>
  inTime((own) => fetch(url, own), options);

import { device } from '../simulatedDevice';

const isLost = () => device.connection === 'none';

/** A lost connection fails with the phone's words, whatever the browser calls it. */
export async function request(url: string, options?: RequestInit): Promise<Response> {
  const lost = new TypeError('Network request failed');
  if (isLost()) throw lost;
  const response = await fetch(url, options).catch((error: unknown) => {
    throw options?.signal?.aborted ? error : lost;
  });
  // The connection may have gone while the answer was under way.
  if (isLost()) throw lost;
  return response;
}

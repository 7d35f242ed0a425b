import { inTime } from './inTime';

/**
 * Every request of the app goes out here. A lost connection fails with "Network request failed". The phone would keep
 * answers on its disk past the sign-out, a PUK among them, unless the request forbids it.
 */
export function request(url: string, options?: RequestInit): Promise<Response> {
  const headers = new Headers(options?.headers);
  headers.set('Cache-Control', 'no-store');
  return inTime((own) => fetch(url, own), { ...options, headers });
}

import { request } from '@/platform/transport';

import { maskRequest } from './maskSecrets';

/** Sends a request and writes it to the log, without what must stay secret. */
export function loggingFetch(url: string, options?: RequestInit): Promise<Response> {
  console.info('Request: ', url, `(method: ${options?.method ?? 'GET'})`, maskRequest(options));
  return request(url, options);
}

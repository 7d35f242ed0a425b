import { inOwnTask } from '@/platform/tasks';
import { request } from '@/platform/transport';

import { maskAddress, maskRequest } from './maskSecrets';
import type { ApiRequestInit } from './types';

/** Sends a request and writes it to the log, without what must stay secret. The screen that asks is drawn first. */
export function loggingFetch(url: string, options: ApiRequestInit = {}): Promise<Response> {
  return inOwnTask(() => {
    console.info('Request: ', maskAddress(url), `(method: ${options.method ?? 'GET'})`, maskRequest(options));
    return request(url, options);
  });
}

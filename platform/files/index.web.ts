/*
 * Keeps downloads in the browser's memory: the body becomes a blob with an object URL, and a map
 * in this module remembers the file name for it. Opening looks that name up and clicks a link made
 * for the moment, so only a URL handed out since the page loaded can be opened.
 */
import { request } from '@/platform/transport';

import { device } from '../simulatedDevice';
import { safeFileName } from './fileName';
import type { DownloadedFile } from './types';

export type { DownloadedFile } from './types';

const names = new Map<string, string>();

export async function downloadFile(
  url: string,
  headers: Record<string, string>,
  fileName: string,
): Promise<DownloadedFile> {
  const response = await request(url, { headers });
  const result = { status: response.status, headers: Object.fromEntries(response.headers) };
  // A refusal stores no name, so openFile has nothing to find for it.
  if (response.status !== 200) return { ...result, uri: '' };
  const uri = URL.createObjectURL(await response.blob());
  names.set(uri, safeFileName(fileName));
  return { ...result, uri };
}

/** The browser's viewer is its list of downloads. */
export function openFile(uri: string): Promise<boolean> {
  const download = names.get(uri);
  if (!download) return Promise.resolve(false);
  device.opened.push(download);
  Object.assign(document.createElement('a'), { href: uri, download }).click();
  return Promise.resolve(true);
}

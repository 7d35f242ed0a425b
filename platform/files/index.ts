import { File, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';

import { request } from '@/platform/transport';

import { safeFileName } from './fileName';
import type { DownloadedFile } from './types';

export type { DownloadedFile } from './types';

const READ_PERMISSION = 1;

/** Saves a file in the app's documents, in place of one of the same name; a refusal leaves that one alone. */
export async function downloadFile(
  url: string,
  headers: Record<string, string>,
  fileName: string,
): Promise<DownloadedFile> {
  const response = await request(url, { headers });
  const result = { status: response.status, headers: Object.fromEntries(response.headers) };
  if (response.status !== 200) return { ...result, uri: '' };
  const content = new Uint8Array(await response.arrayBuffer());
  const file = new File(Paths.document, safeFileName(fileName));
  if (!file.exists) file.create();
  file.write(content);
  return { ...result, uri: file.uri };
}

/** Shows a downloaded file in the system's viewer; false when it is not there. */
export const openFile = (uri: string): Promise<boolean> =>
  new Promise((resolve) => {
    const file = new File(uri);
    if (file.exists) {
      startActivityAsync('android.intent.action.VIEW', {
        data: file.contentUri,
        flags: READ_PERMISSION,
      }).catch(() => console.warn('No app opens this file'));
    }
    resolve(file.exists);
  });

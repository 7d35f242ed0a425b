import { File, Paths } from 'expo-file-system';
import { downloadAsync } from 'expo-file-system/legacy';
import { startActivityAsync } from 'expo-intent-launcher';

import { safeFileName } from './fileName';
import type { DownloadedFile } from './types';

export type { DownloadedFile } from './types';

const READ_PERMISSION = 1;

/** Saves an answer in the app's documents, whatever its status; a file of the same name is replaced. */
export async function downloadFile(
  url: string,
  headers: Record<string, string>,
  fileName: string,
): Promise<DownloadedFile> {
  const target = new File(Paths.document, safeFileName(fileName)).uri;
  const { uri, status, headers: received } = await downloadAsync(url, target, { headers });
  return { uri, status, headers: received };
}

/** Shows a downloaded file in the system's viewer; false when it is not there. */
export function openFile(uri: string): Promise<boolean> {
  const file = new File(uri);
  if (!file.exists) return Promise.resolve(false);
  startActivityAsync('android.intent.action.VIEW', { data: file.contentUri, flags: READ_PERMISSION }).catch(
    () => console.warn('No app opens this file'),
  );
  return Promise.resolve(true);
}

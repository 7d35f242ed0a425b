import { File } from 'expo-file-system';

import { openIntent } from '@/platform/appLinks';
import { request } from '@/platform/transport';

import { downloads } from './downloads';
import { safeFileName } from './fileName';
import type { DownloadedFile } from './types';

export type { DownloadedFile } from './types';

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
  const folder = downloads();
  if (!folder.exists) folder.create();
  const file = new File(folder, safeFileName(fileName));
  if (!file.exists) file.create();
  file.write(content);
  return { ...result, uri: file.uri };
}

/** Shows a downloaded file in the system's viewer; false when it is not there or no app opens it. */
export async function openFile(uri: string): Promise<boolean> {
  const file = new File(uri);
  if (!file.exists) return false;
  return openIntent('android.intent.action.VIEW', { data: file.contentUri }).then(
    () => true,
    () => false,
  );
}

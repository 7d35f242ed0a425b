import { NativeModules } from 'react-native';

import { downloads } from '../files/downloads';

const pages = () => NativeModules['RNCWebViewModule'] as { clearAllData: () => Promise<void> };

/**
 * Removes what a customer leaves on the device outside the app's own storage: downloaded documents, and all that web pages
 * keep. The app's requests share the pages' cookies.
 */
export async function clearTraces(): Promise<void> {
  const cleared = pages().clearAllData();
  const folder = downloads();
  if (folder.exists) folder.delete();
  await cleared;
}

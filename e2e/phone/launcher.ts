import { readFileSync } from 'node:fs';

import type { Phone } from './modules';

const SOURCE =
  'node_modules/expo-intent-launcher/android/src/main/java/expo/modules/intentlauncher/IntentLauncherModule.kt';

/** The library that starts other apps. If it waits for what they return, an answer that comes at once is lost to it. */
export function createLauncher({ opened = [], hasViewer = true }: Phone) {
  const waits = readFileSync(SOURCE, 'utf8').includes('startActivityForResult(');
  let isWaiting = false;
  return {
    startActivity(action: string, { data }: { data?: string }) {
      if (isWaiting) return Promise.reject(new Error('An activity is already started'));
      if (data && !hasViewer) return Promise.reject(new Error('No activity found'));
      opened.push(data ?? action);
      isWaiting = waits;
      return waits ? new Promise(() => undefined) : Promise.resolve({});
    },
  };
}

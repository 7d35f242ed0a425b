import { quietExpo } from './prepare.mjs';
import { runQuietly } from './run.mjs';
import { stop } from './stop.mjs';

/** The template that belongs to the installed Expo. It comes from the package registry. */
const TEMPLATE = 'expo-template-bare-minimum@56.0.9';

/** Makes the Android project in `android/`, in place of an older one. */
export async function makeAndroid(settings = {}) {
  const args = ['prebuild', '--platform', 'android', '--clean', '--no-install', '--template', TEMPLATE];
  const env = { ...quietExpo, EXPO_OFFLINE: '', EXPO_NO_GIT_STATUS: '1', CI: '1', ...settings };
  if ((await runQuietly('expo', args, { env })) !== 0)
    stop('The Android project could not be made: see above.');
}

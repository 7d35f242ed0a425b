import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { homedir } from 'node:os';
import { resolve } from 'node:path';

import { makeAndroid } from './makeAndroid.mjs';
import { installPackages, localSettings } from './prepare.mjs';
import { run } from './run.mjs';
import { stop } from './stop.mjs';

const isDebug = process.argv[2] === 'debug';
const {
  // From an emulator this is the computer that it runs on.
  EXPO_PUBLIC_API_URL = isDebug ? 'http://10.0.2.2:8080' : undefined,
  GOOGLE_SERVICES_FILE = 'google-services.json',
  GOOGLE_MAPS_KEY,
  ANDROID_KEYSTORE,
  ANDROID_VERSION_CODE = '1',
} = process.env;

/** What is missing would otherwise end the build with a stack trace, or the app when it is used. */
function checkSettings() {
  const { package: name } = JSON.parse(readFileSync('app.json', 'utf8')).expo.android;
  const isAddress = URL.canParse(EXPO_PUBLIC_API_URL ?? '');
  if (!isAddress || !(isDebug || EXPO_PUBLIC_API_URL.startsWith('https:')))
    return 'Set EXPO_PUBLIC_API_URL to the https address of the API: a phone cannot find it by itself.';
  if (!existsSync(GOOGLE_SERVICES_FILE))
    return 'Set GOOGLE_SERVICES_FILE to the google-services.json of your Firebase project: push messages need it.';
  if (!readFileSync(GOOGLE_SERVICES_FILE, 'utf8').includes(`"${name}"`))
    return `${GOOGLE_SERVICES_FILE} is for another app: in your Firebase project, add one named ${name}.`;
  if (!GOOGLE_MAPS_KEY) return 'Set GOOGLE_MAPS_KEY to a key for Google Maps: the map of shops needs it.';
  if (!/^[1-9]\d*$/.test(ANDROID_VERSION_CODE)) return 'ANDROID_VERSION_CODE must be a whole number from 1.';
  if (ANDROID_KEYSTORE && !existsSync(ANDROID_KEYSTORE))
    return 'ANDROID_KEYSTORE names a file that is not there.';
  return undefined;
}

/** The folder of the installed Android SDK. */
const findSdk = () =>
  [
    process.env.ANDROID_HOME,
    process.env.ANDROID_SDK_ROOT,
    `${homedir()}/Android/Sdk`,
    `${homedir()}/Library/Android/sdk`,
    `${process.env.LOCALAPPDATA}/Android/Sdk`,
  ].find((folder) => folder && existsSync(`${folder}/platform-tools`));

const problem = checkSettings();
if (problem) stop(problem);
await installPackages();

const env = {
  ...(isDebug && localSettings),
  EXPO_PUBLIC_API_URL,
  GOOGLE_SERVICES_FILE: resolve(GOOGLE_SERVICES_FILE),
  ...(ANDROID_KEYSTORE && { ANDROID_KEYSTORE: resolve(ANDROID_KEYSTORE) }),
};
console.log('Making the Android project …');
await makeAndroid(env);

const ANDROID_HOME = findSdk();
if (!ANDROID_HOME || spawnSync('java', ['-version']).status !== 0) {
  console.log(
    'The project in android/ is ready; to build it, install JDK 17 and the Android SDK (ANDROID_HOME).',
  );
  process.exit();
}

const code = isDebug
  ? await run('expo', ['run:android'], { env: { ...env, ANDROID_HOME } })
  : await run(
      process.platform === 'win32' ? 'gradlew.bat' : './gradlew',
      ['assembleRelease', 'bundleRelease'],
      {
        cwd: 'android',
        env: { ...env, ANDROID_HOME },
      },
    );
if (code !== 0) stop('The Android app could not be built: see above.');
if (!isDebug) {
  if (!ANDROID_KEYSTORE) console.log('The release is unsigned: set ANDROID_KEYSTORE and its passwords.');
  console.log('The app lies in android/app/build/outputs/, as an apk and as a bundle for the store.');
}

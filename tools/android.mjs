import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { homedir } from 'node:os';
import { resolve } from 'node:path';

import { makeAndroid } from './makeAndroid.mjs';
import { installPackages, localSettings } from './prepare.mjs';
import { run } from './run.mjs';
import { stop } from './stop.mjs';

const isDebug = process.argv[2] === 'debug';
// From an emulator, 10.0.2.2 is the computer that it runs on.
const apiUrl = process.env.EXPO_PUBLIC_API_URL ?? (isDebug ? 'http://10.0.2.2:8080' : '');
const googleServices = process.env.GOOGLE_SERVICES_FILE ?? 'google-services.json';
const versionCode = process.env.ANDROID_VERSION_CODE ?? '1';
const keystore = process.env.ANDROID_KEYSTORE;

/** What is missing would otherwise end the build with a stack trace, or the app when it is used. */
function checkSettings() {
  const { package: name } = JSON.parse(readFileSync('app.json', 'utf8')).expo.android;
  if (!URL.canParse(apiUrl) || !(isDebug || apiUrl.startsWith('https:')))
    return 'Set EXPO_PUBLIC_API_URL to the https address of the API: a phone cannot find it by itself.';
  if (!existsSync(googleServices))
    return 'Set GOOGLE_SERVICES_FILE to the google-services.json of your Firebase project: push messages need it.';
  if (!readFileSync(googleServices, 'utf8').includes(`"${name}"`))
    return `${googleServices} is for another app: in your Firebase project, add one named ${name}.`;
  if (!process.env.GOOGLE_MAPS_KEY)
    return 'Set GOOGLE_MAPS_KEY to a key for Google Maps: the map of shops needs it.';
  if (!/^[1-9]\d*$/.test(versionCode)) return 'ANDROID_VERSION_CODE must be a whole number from 1.';
  if (keystore && !existsSync(keystore)) return 'ANDROID_KEYSTORE names a file that is not there.';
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
  EXPO_PUBLIC_API_URL: apiUrl,
  GOOGLE_SERVICES_FILE: resolve(googleServices),
  ...(keystore && { ANDROID_KEYSTORE: resolve(keystore) }),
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
  if (!keystore) console.log('The release is unsigned: set ANDROID_KEYSTORE and its passwords.');
  console.log('The app lies in android/app/build/outputs/, as an apk and as a bundle for the store.');
}

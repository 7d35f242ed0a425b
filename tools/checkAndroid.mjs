import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { makeAndroid } from './makeAndroid.mjs';
import { installPackages } from './prepare.mjs';

const read = (file) => readFileSync(`android/${file}`, 'utf8');

/** What Gradle will link, by the very command that it asks. */
function findLibraries(env) {
  const ask = (what) =>
    JSON.parse(
      execFileSync(
        'node',
        [
          '-e',
          "require('expo/bin/autolinking')",
          'expo-modules-autolinking',
          what,
          '--json',
          '-p',
          'android',
        ],
        { env: { ...process.env, ...env }, maxBuffer: 1e8 },
      ),
    );
  const { modules, configuration } = ask('resolve');
  return {
    libraries: [
      ...modules.map(({ packageName }) => packageName),
      ...Object.keys(ask('react-native-config').dependencies),
    ],
    fromSource: configuration.buildFromSource,
  };
}

/** Permissions that the app's own manifest asks for, or takes away from libraries. */
function readPermissions(manifest) {
  const found = [...manifest.matchAll(/<uses-permission android:name="android\.permission\.(\w+)"([^>]*)>/g)];
  const names = (isRemoved) =>
    found.filter(([, , rest]) => rest.includes('"remove"') === isRemoved).map(([, name]) => name);
  return { asked: names(false), removed: names(true) };
}

function checkProject({ libraries, fromSource }, hasKits) {
  const gradle = read('app/build.gradle');
  const [release] = /\n {8}release {[^}]*}/.exec(gradle.slice(gradle.indexOf('buildTypes')));
  assert.match(gradle, /versionCode 41\n/);
  assert.match(
    release,
    /signingConfig signingConfigs\.findByName\('release'\)/,
    'a release has a key of its own',
  );
  assert.doesNotMatch(release, /signingConfigs\.debug/);

  const manifest = read('app/src/main/AndroidManifest.xml');
  assert.match(manifest, /android:allowBackup="false"/);
  assert.match(manifest, /android:networkSecurityConfig="@xml\/network_rules"/);
  assert.match(manifest, /android:dataExtractionRules="@xml\/transfer_rules"/);
  assert.match(manifest, /geo\.API_KEY" android:value="made-up"/);
  assert.doesNotMatch(manifest, /usesCleartextTraffic="true"/);
  assert.equal(
    read('app/src/main/res/xml/network_rules.xml').trim(),
    '<network-security-config><domain-config cleartextTrafficPermitted="true">' +
      '<domain>login.example.com</domain></domain-config></network-security-config>',
    'plain HTTP reaches one host only',
  );

  assert.match(
    read('app/src/main/java/com/tarvik/app/MainActivity.kt'),
    /if \(savedInstanceState != null .*\) intent = Intent\(\)\n[^}]*super\.onCreate[^}]*}\n[^}]*setIntent\(intent\)/,
    'a window follows the newest link, and none twice',
  );

  const { asked, removed } = readPermissions(manifest);
  assert.deepEqual(asked.sort(), [
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'INTERNET',
    'POST_NOTIFICATIONS',
    'READ_CONTACTS',
    'READ_EXTERNAL_STORAGE',
    'USE_BIOMETRIC',
    'USE_FINGERPRINT',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ]);
  assert.deepEqual(removed.sort(), ['RECEIVE_BOOT_COMPLETED', 'SYSTEM_ALERT_WINDOW', 'WRITE_CONTACTS']);

  for (const name of [
    '@react-native-firebase/messaging',
    'expo-secure-store',
    'react-native-keyboard-controller',
  ])
    assert.ok(libraries.includes(name), `${name} is linked`);
  assert.ok(fromSource.includes('expo-intent-launcher'), 'its built copy is without our patch');
  assert.ok(!libraries.includes('expo-notifications'), 'one library alone receives push messages');
  assert.equal(libraries.filter((name) => name.startsWith('@hmscore/')).length, hasKits ? 2 : 0);
  assert.equal(read('build.gradle').includes('huawei'), hasKits, "Huawei's repository comes with its kits");

  const messages =
    'react-native-otp-verify/android/src/main/java/com/faizal/OtpVerify/OtpBroadcastReceiver.java';
  assert.doesNotMatch(readFileSync(`node_modules/${messages}`, 'utf8'), /Log\.\w\([^;]*message/);
}

await installPackages();
const folder = mkdtempSync(join(tmpdir(), 'tarvik-'));
process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
const services = join(folder, 'google-services.json');
writeFileSync(services, '{}');

for (const mapKitKey of ['', 'made-up']) {
  const settings = {
    ANDROID_VERSION_CODE: '41',
    EXPO_PUBLIC_AUTOMATIC_LOGIN_URL: 'http://login.example.com',
    EXPO_PUBLIC_MAP_KIT_KEY: mapKitKey,
    GOOGLE_MAPS_KEY: 'made-up',
    GOOGLE_SERVICES_FILE: services,
  };
  await makeAndroid(settings);
  checkProject(findLibraries(settings), mapKitKey !== '');
  console.log(`ok      Android project ${mapKitKey ? 'with' : 'without'} Huawei's kits`);
}

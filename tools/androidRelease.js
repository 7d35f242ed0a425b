const { withAppBuildGradle } = require('expo/config-plugins');

const { replace } = require('./androidTemplate');

/** The key stays outside the project: Gradle reads it from the environment. Without one a release is unsigned. */
const releaseKey = `
        if (System.getenv('ANDROID_KEYSTORE')) {
            release {
                storeFile file(System.getenv('ANDROID_KEYSTORE'))
                storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('ANDROID_KEY_ALIAS')
                keyPassword System.getenv('ANDROID_KEY_PASSWORD')
            }
        }`;

/** Gradle bundles the app's code by itself: anew when a setting changes, and nothing that is meant for developers. */
const releaseCode = `

tasks.matching { it.name == 'createBundleReleaseJsAndAssets' }.configureEach {
    inputs.property('settings', System.getenv().findAll { it.key.startsWith('EXPO_PUBLIC_') }.toString())
    doLast {
        def check = ['node', 'tools/checkAndroidRelease.mjs', jsBundleDir.get().asFile.path].execute(null, rootDir.parentFile)
        check.waitForProcessOutput(System.out, System.err)
        if (check.exitValue() != 0) throw new GradleException('This release is not fit for customers: see above.')
    }
}
`;

/** What the template leaves open for a release. */
module.exports = (app) =>
  withAppBuildGradle(app, (config) => {
    const signed = replace(config.modResults.contents, /signingConfigs {/, `$&${releaseKey}`);
    config.modResults.contents =
      replace(
        signed,
        /(\n {8}release {[^}]*?signingConfig )signingConfigs\.debug/,
        "$1signingConfigs.findByName('release')",
      ) + releaseCode;
    return config;
  });

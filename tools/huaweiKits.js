const { readFileSync } = require('node:fs');

const { withProjectBuildGradle } = require('expo/config-plugins');

/** The repository that the kits themselves are built from: the app needs it, too. */
function findRepository() {
  const file = require.resolve('@hmscore/react-native-hms-map/android/build.gradle');
  const [, address] = /maven\s*{\s*url\s*'([^']+)'/.exec(readFileSync(file, 'utf8'));
  return address;
}

/** Lets Gradle build Huawei's kits, whose files were written for a much older one. */
module.exports = (app) =>
  withProjectBuildGradle(app, (config) => {
    config.modResults.contents += `
allprojects {
  repositories {
    maven { url '${findRepository()}' }
  }
}
subprojects {
  if (name.startsWith('hmscore_')) {
    ext.jcenter = {}
    afterEvaluate { android.compileSdkVersion rootProject.ext.compileSdkVersion }
  }
}
`;
    return config;
  });

/** Adds to app.json what each installation of the Android app sets for itself. */
module.exports = ({ config }) => ({
  ...config,
  android: {
    ...config.android,
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE || './google-services.json',
    // A store takes an update only if its number is higher than the last one's.
    versionCode: Number(process.env.ANDROID_VERSION_CODE || 1),
  },
  plugins: [
    ...config.plugins,
    ['react-native-maps', { androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_KEY }],
    './tools/androidRelease',
    './tools/androidWindow',
    ['./tools/androidRules', { plainHttp: process.env.EXPO_PUBLIC_AUTOMATIC_LOGIN_URL }],
    ...(process.env.EXPO_PUBLIC_MAP_KIT_KEY ? ['./tools/huaweiKits'] : []),
  ],
});

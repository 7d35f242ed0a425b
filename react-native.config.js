// Huawei's kits have old Gradle files and a repository of their own: only a build that uses them takes them on.
const isLinked = Boolean(process.env.EXPO_PUBLIC_MAP_KIT_KEY);
const kits = ['@hmscore/react-native-hms-map', '@hmscore/react-native-hms-location'];

module.exports = {
  dependencies: isLinked
    ? {}
    : Object.fromEntries(kits.map((name) => [name, { platforms: { android: null } }])),
};

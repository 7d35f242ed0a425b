const preset = require('jest-expo/android/jest-preset');

// Packages that ship only ES modules, or whose "react-native" entry is one.
const esm = [
  'supercluster',
  'kdbush',
  '@noble',
  'micro-rsa-dsa-dh',
  '@reduxjs',
  '@shopify/restyle',
  'dom',
  'entities',
  'htmlparser2',
  'immer',
  'react-redux',
  'redux',
  'reselect',
];

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup.js', '<rootDir>/test/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/test/patience.ts'],
  // The first screen of a file brings the code of the whole app, and a busy machine is slow, not wrong.
  testTimeout: 180_000,
  testMatch: ['<rootDir>/{platform,core,ui-kit,shell,features,root,operator}/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${esm.join('|')}|`),
  ),
  // Tests run on the simulated device, as the browser does.
  moduleNameMapper: {
    '^@/platform/(?!simulatedDevice|storage)(\\w+)$': '<rootDir>/platform/$1/index.web.ts',
  },
  clearMocks: true,
};

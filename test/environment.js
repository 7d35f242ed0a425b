const { testEnvironment } = require('jest-expo/android/jest-preset');

// A worker that gives back its memory piece by piece takes longer than Jest waits for it, and passes for one that hangs.
process.once('exit', () => process.exit());

module.exports = require(testEnvironment);

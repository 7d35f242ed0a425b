import { checkRelease } from './checkRelease.mjs';
import { stop } from './stop.mjs';

// Gradle asks here about the code that it has bundled.
if (!process.env.EXPO_PUBLIC_API_URL) stop('This release knows no API: build it with "npm run android".');
checkRelease(process.argv[2]);

import { buildApp } from './buildApp.mjs';
import { installPackages } from './prepare.mjs';

await installPackages();
const [only] = process.argv.slice(2);
if (only !== 'android') await buildApp('web', 'dist');
if (only !== 'web') await buildApp('android', 'dist-android');

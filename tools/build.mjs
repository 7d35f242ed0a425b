import { buildApp, buildForJourneys } from './buildApp.mjs';
import { installPackages } from './prepare.mjs';

await installPackages();
const [only] = process.argv.slice(2);
if (only === 'journeys') await buildForJourneys();
else {
  if (only !== 'android') await buildApp('web', 'dist');
  if (only !== 'web') await buildApp('android', 'dist-android');
}

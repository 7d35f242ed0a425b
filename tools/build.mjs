import { buildApp } from './buildApp.mjs';
import { checkRelease } from './checkRelease.mjs';
import { installPackages } from './prepare.mjs';

const folders = { web: 'dist', android: 'dist-android' };

await installPackages();
const [only] = process.argv.slice(2);
for (const [platform, folder] of Object.entries(folders)) {
  if (only && only !== platform) continue;
  await buildApp(platform, folder);
  checkRelease(folder);
}

import { freePort, givenPort } from './port.mjs';
import { installPackages, localSettings, quietExpo } from './prepare.mjs';
import { run } from './run.mjs';

const port = await givenPort();
await installPackages();

// The page comes from Metro, which passes on to the operator what is not the app's (metro.config.js).
const operator = String(await freePort());
const env = { ...localSettings, ...quietExpo, PORT: operator };
const ended = await Promise.race([
  run('node', ['--watch-path=operator', '--import', 'tsx', 'operator/main.ts'], {
    env: { ...env, APP_PORT: String(port) },
  }),
  run('expo', ['start', '--web', '--port', String(port)], { env }),
]);
process.exit(ended);

import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const elsewhere = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';
const isProgram = (file) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The installed browser; CHROMIUM names one that is not on the PATH. */
export const findChromium = () =>
  process.env.CHROMIUM ??
  names
    .flatMap((name) => process.env.PATH.split(delimiter).map((folder) => join(folder, name)))
    .concat(elsewhere)
    .find(isProgram);

/** Where the machine lets us, the browser comes from its own package source. */
export function installChromium() {
  if (findChromium()) return true;
  console.log('Installing Chromium …');
  const install = (...args) => spawnSync('apt-get', args, { stdio: 'ignore' }).status === 0;
  return install('update') && install('install', '-y', 'chromium') && findChromium() !== undefined;
}

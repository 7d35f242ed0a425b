import { installPackages } from './prepare.mjs';
import { runQuietly } from './run.mjs';

const checks = {
  types: ['tsc', '--noEmit'],
  lint: ['eslint', '.', '--cache', '--max-warnings=0'],
  formatting: ['prettier', '--check', '--log-level=warn', '.'],
  'unused code': ['knip'],
};

await installPackages();
const codes = await Promise.all(
  Object.entries(checks).map(async ([name, [command, ...args]]) => {
    const code = await runQuietly(command, args, { env: { FORCE_COLOR: process.stdout.isTTY ? '1' : '0' } });
    console.log(`${code === 0 ? 'ok    ' : 'FAILED'}  ${name}`);
    return code;
  }),
);
process.exitCode = Math.max(...codes);

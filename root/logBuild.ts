import { appVersion, buildNumber, bundleHash } from '@/platform/deviceInfo';

/** Says at the head of a log which build wrote it. */
export const logBuild = () =>
  console.info(
    [
      '================HASH========================',
      JSON.stringify({ version: appVersion, build: buildNumber, hash: bundleHash }, null, 2),
      '============================================',
    ].join('\n'),
  );

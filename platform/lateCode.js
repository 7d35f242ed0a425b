const importLate = require('expo/internal/async-require-module');

// What several late screens share is no part of the first load: the built page names it, and it comes before the first
// of them (tools/buildApp.mjs). On the phone, and in development, there is no such file.
const shared = globalThis.document?.querySelector('meta[name=shared-code]')?.content;

let isHere = !shared;
let coming;

function loadShared() {
  coming ??= globalThis[`${globalThis.__METRO_GLOBAL_PREFIX__ ?? ''}__loadBundleAsync`](shared).then(
    () => {
      isHere = true;
    },
    (error) => {
      coming = undefined;
      throw error;
    },
  );
  return coming;
}

/** What every `import()` becomes (metro.config.js). */
module.exports = Object.assign(
  (...what) => (isHere ? importLate(...what) : loadShared().then(() => importLate(...what))),
  importLate,
);

// What every `import()` of the application runs: Expo's own loader, after the code that late parts share.
const lateImport = require('expo/internal/async-require-module');

/** Only a site that was built for browsers has such code, and its page names it. */
const shared = globalThis.document?.querySelector('meta[name="shared-code"]')?.content;

// Both are fetched side by side. Expo fetches an address once, and again after a failure.
const afterSharedCode = (...request) => {
  lateImport.prefetch(...request);
  return globalThis.__loadBundleAsync(shared).then(() => lateImport(...request));
};

/** In milliseconds. Of many files, a phone's connection may lose one. */
const pause = 1000;

const patiently = (...request) =>
  afterSharedCode(...request).catch(() =>
    new Promise((resolve) => setTimeout(resolve, pause)).then(() => afterSharedCode(...request)),
  );

module.exports = shared ? Object.assign(patiently, lateImport) : lateImport;

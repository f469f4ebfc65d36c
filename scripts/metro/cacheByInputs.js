/**
 * Metro caches a compiled file by its text, but some of ours also depend on the build's settings or on a listing of
 * components. As part of `cacheVersion`, a change to these would have every library compiled again. Here only the
 * files that use such an input are cached by its value.
 */
const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const importsByFile = require('../babel/importsByFile');

const read = (path) => readFileSync(join(__dirname, path), 'utf8');
const publicSettings = () =>
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort();

const inputs = {
  settings: {
    isUsedBy: (source) => source.includes('EXPO_PUBLIC_'),
    read: publicSettings,
  },
  // In browsers, Expo writes the application's configuration into the code that asks for it.
  manifest: {
    isUsedBy: (source) => source.includes('APP_MANIFEST'),
    read: () => [
      publicSettings(),
      ...['app.config.ts', 'package.json', 'version.json'].map((name) => read(`../../${name}`)),
    ],
  },
  listings: { isUsedBy: importsByFile.namesOwnListing, read: importsByFile.ownFingerprint },
};

const inputsOf = (source) => Object.keys(inputs).filter((name) => inputs[name].isUsedBy(source));

const currentValues = () =>
  Object.fromEntries(Object.entries(inputs).map(([name, input]) => [name, JSON.stringify(input.read())]));

/** Under Metro's key, a file with inputs has only their names. Its code is under a key that adds their values. */
function storeByInputs(store, values) {
  const keyWith = (key, names) =>
    createHash('sha1')
      .update(key)
      .update(names.map((name) => values[name]).join('\0'))
      .digest();
  return {
    async get(key) {
      const entry = await store.get(key);
      return entry?.inputs?.length ? store.get(keyWith(key, entry.inputs)) : entry;
    },
    async set(key, result) {
      if (!result.inputs?.length) return store.set(key, result);
      await store.set(keyWith(key, result.inputs), result);
      await store.set(key, { inputs: result.inputs });
    },
    clear: () => store.clear(),
  };
}

function withCacheByInputs(config) {
  const values = currentValues();
  const ownCode = read('cacheByInputs.js') + read('markingTransformer.js');
  return {
    ...config,
    transformerPath: join(__dirname, 'markingTransformer.js'),
    cacheStores: config.cacheStores.map((store) => storeByInputs(store, values)),
    cacheVersion: `${config.cacheVersion}${ownCode}${importsByFile.fingerprint()}`,
  };
}

module.exports = { inputsOf, storeByInputs, withCacheByInputs };

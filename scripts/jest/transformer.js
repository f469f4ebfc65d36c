/**
 * Babel, with a cache key that holds no absolute path: all checkouts on a machine share what one has compiled.
 * The usual key also loads Babel's configuration anew for each file, even when the cache has the file.
 */
const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join, relative } = require('node:path');

const root = join(__dirname, '../..');
const hashOf = (parts) => createHash('sha1').update(JSON.stringify(parts)).digest('hex');

/** The versions of the packages that take part in compiling. Adding another package keeps the cache. */
const compilerVersions = Object.entries(require('../../package-lock.json').packages)
  .filter(([path]) => /babel|hermes|codegen|worklets|reanimated/.test(path))
  .map(([path, { version }]) => `${path}@${version}`);

const compiler = hashOf([
  compilerVersions,
  [__filename, join(root, 'babel.config.js')].map((file) => readFileSync(file, 'utf8')),
  [process.version, process.env.NODE_ENV, process.env.BABEL_ENV],
]);

exports.createTransformer = (options) => {
  let babel;
  return {
    canInstrument: true,
    getCacheKey: (source, file, { instrument, supportsStaticESM }) =>
      // Code that measures coverage holds the full path of its file.
      hashOf([compiler, options, supportsStaticESM, instrument ? file : relative(root, file), source]),
    process(...request) {
      babel ??= require('babel-jest').createTransformer(options);
      return babel.process(...request);
    },
  };
};

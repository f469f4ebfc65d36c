const worker = require(require('expo/metro-config').unstable_transformerPath);

const { inputsOf } = require('./cacheByInputs');

/** Expo's transformer. Its results also tell the cache which outside inputs went into them. */
module.exports = {
  ...worker,
  async transform(config, projectRoot, filename, data, options) {
    const result = await worker.transform(config, projectRoot, filename, data, options);
    return { ...result, inputs: inputsOf(data.toString()) };
  },
};

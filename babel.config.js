module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Jest runs modules that Node.js cannot import while it runs: there, code loaded late is required late.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};

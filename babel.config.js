module.exports = (api) => {
  const isTest = api.env('test');
  return {
    presets: ['babel-preset-expo'],
    plugins: isTest
      ? // Jest runs modules that Node.js cannot import while it runs: there, code loaded late is required late.
        ['@babel/plugin-transform-dynamic-import']
      : ['./scripts/babel/importsByFile'],
  };
};
